import { useEffect, useEffectEvent, useId } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import { useModalManager } from './ModalManager';

/**
 * Queues the caller while it wants to be visible, and tells whether it may show now. One that was just closed may go
 * on showing until the next takes its place.
 */
export const useTurn = (visible: boolean) => {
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

/** The turn of a dialog. It belongs to its screen: beneath another one it neither shows nor holds the others back. */
export const useModalBoolean = (visible: boolean) => {
  const isLookedAt = useIsFocused();
  const isItsTurn = useTurn(visible && isLookedAt);
  return isItsTurn && isLookedAt;
};

export const useIsModalShown = () => useModalManager().activeModal !== null;
