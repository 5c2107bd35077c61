import { useEffect, useEffectEvent, useState } from 'react';

/** Calls the latest callback once, this many milliseconds after mounting. Cancelled when the component unmounts. */
export const useTimeout = (milliseconds: number, callback: () => void) => {
  const [duration] = useState(milliseconds);
  const call = useEffectEvent(callback);
  useEffect(() => {
    const timer = setTimeout(() => call(), duration);
    return () => clearTimeout(timer);
  }, [duration]);
};
