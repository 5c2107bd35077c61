import { useEffect, useSyncExternalStore } from 'react';
import { useAppState } from '@/device/useAppState';
import { useIsFocused } from '@/navigation/useIsFocused';
import { createListeners } from '@/utils/createListeners';

/** In milliseconds. */
const BETWEEN_RETRIES = 10_000;

let count = 0;
const listeners = createListeners();
const read = () => count;

/** Loads the joint tickets on the first call; further calls retry what has failed. */
export const openTolvia = () => {
  count += 1;
  listeners.call();
};

/** Removes the joint tickets from memory until the next call of `openTolvia`. */
export const closeTolvia = () => {
  count = 0;
  listeners.call();
};

/** How often `openTolvia` was called. */
export const useOpenCount = () => useSyncExternalStore(listeners.add, read, read);

/** For screens that show tickets. While the traveller sees them, what has failed is retried. */
export const useOpenTolvia = () => {
  const isFocused = useIsFocused();
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!isFocused || !isActive) return undefined;
    openTolvia();
    const timer = setInterval(openTolvia, BETWEEN_RETRIES);
    return () => clearInterval(timer);
  }, [isFocused, isActive]);
};
