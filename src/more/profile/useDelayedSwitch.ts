import { useEffect, useEffectEvent } from 'react';

/** Profile and login stand in for each other: a moment after the login changed, one takes the other's place. */
export const useDelayedSwitch = (isDue: boolean, handOver: () => void) => {
  const go = useEffectEvent(handOver);
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => go(), 200);
    return () => clearTimeout(timer);
  }, [isDue]);
};
