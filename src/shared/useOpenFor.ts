import { useEffect, useEffectEvent, useState } from 'react';

/** Calls once when the screen has been open for so long, with what it knows by then; a screen left earlier never does. */
export const useOpenFor = (milliseconds: number, callback: () => void) => {
  const [duration] = useState(milliseconds);
  const call = useEffectEvent(callback);
  useEffect(() => {
    const timer = setTimeout(() => call(), duration);
    return () => clearTimeout(timer);
  }, [duration]);
};
