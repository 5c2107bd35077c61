import { useContext } from 'react';
import { useAppState } from '@/device/useAppState';
import { useIsFocused, useIsStackFocused } from '@/navigation/useIsFocused';
import { PanelContext } from '@/shared/PanelContext';

/** Whether the surrounding map is visible: on the top screen or, in a wide window, beside it. */
export const useIsInUse = () => {
  const isActive = useAppState() === 'active';
  const isOnTop = useIsFocused();
  const isStackOnTop = useIsStackFocused();
  const isBesidePanel = useContext(PanelContext) === 'covered';
  return isActive && (isOnTop || (isBesidePanel && isStackOnTop));
};
