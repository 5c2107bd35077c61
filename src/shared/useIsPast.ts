import { useEffect, useState } from 'react';

/** False at first, true after this many milliseconds. */
export const useIsPast = (delay: number) => {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPast(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isPast;
};
