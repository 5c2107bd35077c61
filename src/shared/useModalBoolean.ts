import { useEffect, useEffectEvent, useId } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import { useModalManager } from './ModalManager';

/**
 * Puts the caller in the queue of dialogs while it is `visible`, and returns whether it is its turn. Stays true for a
 * moment after closing, until the next dialog's turn.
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

/**
 * Like `useTurn`, for a dialog that belongs to a screen: while another screen covers it, it is hidden and doesn't
 * block other dialogs.
 */
export const useModalBoolean = (visible: boolean) => {
  const isLookedAt = useIsFocused();
  const isItsTurn = useTurn(visible && isLookedAt);
  return isItsTurn && isLookedAt;
};

export const useIsModalShown = () => useModalManager().activeModal !== null;
