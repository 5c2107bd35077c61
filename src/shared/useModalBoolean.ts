import { useEffect, useEffectEvent, useId } from 'react';
import { useModalManager } from './ModalManager';

/**
 * Queues the calling dialog while it wants to be visible, and tells whether it may show now. One that was just
 * closed may go on showing until the next takes its place.
 */
export const useModalBoolean = (visible: boolean) => {
  const id = useId();
  const { activeModal, registerModal, unregisterModal } = useModalManager();
  const join = useEffectEvent(() => registerModal(id));
  const leave = useEffectEvent(() => unregisterModal(id));

  useEffect(() => {
    if (!visible) return;
    join();
    return () => leave();
  }, [visible]);

  return activeModal === id;
};

export const useIsModalShown = () => useModalManager().activeModal !== null;
