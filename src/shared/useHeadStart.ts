import { useEffect, useState } from 'react';

const HEAD_START = 1000;

/**
 * Whether the first second of the component is over. What nobody looks at yet waits for it, so that the screen that
 * somebody does look at is there sooner.
 */
export const useHeadStart = () => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), HEAD_START);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
};
