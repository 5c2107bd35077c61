import { useEffect, useState } from 'react';

const HEAD_START = 1000;

const useIsPast = (delay: number) => {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsPast(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isPast;
};

/** Turns true a second after mounting: for parts that can wait, so that the screen's texts render sooner. */
export const useHeadStart = () => useIsPast(HEAD_START);

/** Half a second later still, after the map: for parts that are not in view. */
export const useSpareTime = () => useIsPast(1.5 * HEAD_START);
