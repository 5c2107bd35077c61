import { useEffect, useEffectEvent, useState } from 'react';

/** Calls the latest callback once, so many milliseconds after mounting, unless the component is gone by then. */
export const useTimeout = (milliseconds: number, callback: () => void) => {
  const [duration] = useState(milliseconds);
  const call = useEffectEvent(callback);
  useEffect(() => {
    const timer = setTimeout(() => call(), duration);
    return () => clearTimeout(timer);
  }, [duration]);
};
