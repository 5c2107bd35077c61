import { useAppState } from '@/device/useAppState';
import { useIsFocused } from './useIsFocused';

/** Whether the traveller sees the screen around it: it lies on top, and the app is in front. */
export const useIsLookedAt = () => {
  const isActive = useAppState() === 'active';
  return useIsFocused() && isActive;
};
