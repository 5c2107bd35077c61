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

/**
 * Whether the first second of the component is over. What can wait does, so that the words on the screen are there
 * sooner.
 */
export const useHeadStart = () => useIsPast(HEAD_START);

/** The same for what nobody looks at yet: it also lets the map go ahead. */
export const useSpareTime = () => useIsPast(1.5 * HEAD_START);
