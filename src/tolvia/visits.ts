import { useEffect, useSyncExternalStore } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';

let visits = 0;
const listeners = new Set<() => void>();
const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const read = () => visits;

/** From the first time on, the joint tickets are there. */
export const openTolvia = () => {
  visits += 1;
  listeners.forEach(listener => listener());
};

/** How often somebody has come to look at tickets. */
export const useVisits = () => useSyncExternalStore(listen, read, read);

/** For the screens around tickets. */
export const useOpenTolvia = () => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) openTolvia();
  }, [isFocused]);
};
