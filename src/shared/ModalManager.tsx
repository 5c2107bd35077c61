import { createContext, useContext, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { createLogger } from '@/utils/logger';
import { DIALOG_CLOSE_MS } from './dialogClosed';

const logger = createLogger('ModalManager');

interface Manager {
  /** The id of the dialog that may be visible. */
  activeModal: string | null;
  registerModal: (id: string) => void;
  unregisterModal: (id: string) => void;
}

const ModalManagerContext = createContext<Manager>({
  activeModal: null,
  registerModal: () => undefined,
  unregisterModal: () => undefined,
});

export const useModalManager = () => useContext(ModalManagerContext);

/** Shows one dialog at a time, in the order in which they were registered. */
export const ModalManagerProvider = ({ children }: { children?: ReactNode }) => {
  // A ref, so that several dialogs can register during the same render.
  const line = useRef<string[]>([]);
  const [queue, setQueue] = useState<string[]>([]);
  const [activeModal, setActiveModal] = useState<string | null>(null);

  const head = queue[0] ?? null;
  const isHandover = head !== null && activeModal !== null && head !== activeModal;
  if (head !== activeModal && !isHandover) setActiveModal(head);

  // Every change of the queue restarts the delay.
  useEffect(() => {
    if (!isHandover) return;
    const timer = setTimeout(() => setActiveModal(queue[0] ?? null), DIALOG_CLOSE_MS);
    return () => clearTimeout(timer);
  }, [queue, isHandover]);

  const manager = useMemo(() => {
    const change = (ids: string[]) => {
      line.current = ids;
      setQueue(ids);
    };
    return {
      activeModal,
      registerModal: (id: string) => {
        if (!line.current.includes(id)) change([...line.current, id]);
        logger.info({ queue: line.current });
      },
      unregisterModal: (id: string) => change(line.current.filter(other => other !== id)),
    };
  }, [activeModal]);

  return <ModalManagerContext value={manager}>{children}</ModalManagerContext>;
};
