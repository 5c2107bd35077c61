import { useAppState } from '@/device/useAppState';
import { useIsFocused } from './useIsFocused';

/** Whether the surrounding screen is visible: on top, with the app in the foreground. */
export const useIsLookedAt = () => {
  const isActive = useAppState() === 'active';
  return useIsFocused() && isActive;
};
