import { useEffect, useEffectEvent } from 'react';

/** Replaces the login screen by the profile after a login, and vice versa, with a short delay. */
export const useDelayedSwitch = (isDue: boolean, handOver: () => void) => {
  const go = useEffectEvent(handOver);
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => go(), 200);
    return () => clearTimeout(timer);
  }, [isDue]);
};
