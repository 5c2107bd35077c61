import { useEffect, useSyncExternalStore } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import { createListeners } from '@/utils/createListeners';

let visits = 0;
const listeners = createListeners();
const read = () => visits;

/** From the first time on, the joint tickets are there. */
export const openTolvia = () => {
  visits += 1;
  listeners.call();
};

/** How often somebody has come to look at tickets. */
export const useVisits = () => useSyncExternalStore(listeners.add, read, read);

/** For the screens around tickets. */
export const useOpenTolvia = () => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) openTolvia();
  }, [isFocused]);
};
