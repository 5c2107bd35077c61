import { useEffect, useState } from 'react';

/** Turns true so many milliseconds after mounting. */
export const useIsPast = (delay: number) => {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPast(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isPast;
};
