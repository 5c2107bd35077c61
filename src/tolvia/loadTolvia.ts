import { useEffect, useSyncExternalStore } from 'react';
import { useAppState } from '@/device/useAppState';
import { useIsFocused } from '@/navigation/useIsFocused';
import { createListeners } from '@/utils/createListeners';

/** In milliseconds. */
const RETRY_INTERVAL = 10_000;

let count = 0;
const listeners = createListeners();
const read = () => count;

/** Loads the joint tickets on the first call; further calls retry what has failed. */
export const loadTolvia = () => {
  count += 1;
  listeners.call();
};

/** Removes the joint tickets from memory until the next call of `loadTolvia`. */
export const unloadTolvia = () => {
  count = 0;
  listeners.call();
};

/** How often `loadTolvia` was called. */
export const useLoadCount = () => useSyncExternalStore(listeners.add, read, read);

/** For screens that show tickets. While the traveller sees them, what has failed is retried. */
export const useLoadTolvia = () => {
  const isFocused = useIsFocused();
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!isFocused || !isActive) return undefined;
    loadTolvia();
    const timer = setInterval(loadTolvia, RETRY_INTERVAL);
    return () => clearInterval(timer);
  }, [isFocused, isActive]);
};
