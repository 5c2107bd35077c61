import { useEffect, useSyncExternalStore } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import { createListeners } from '@/utils/createListeners';

let visits = 0;
const listeners = createListeners();
const read = () => visits;

/** Loads the joint tickets on the first call; further calls retry what has failed. */
export const openTolvia = () => {
  visits += 1;
  listeners.call();
};

/** How often the tickets were opened. */
export const useVisits = () => useSyncExternalStore(listeners.add, read, read);

/** For screens that show tickets. */
export const useOpenTolvia = () => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) openTolvia();
  }, [isFocused]);
};
