import { useEffect, useState } from 'react';
import { prefersLessMotion } from '@/device/motion';

const DURATION = 2000;

/** Runs from 0 to 1 each time `start` is called. 1 before the first run and with reduced motion. */
export const useProgressAnimation = () => {
  const [startedAt, setStartedAt] = useState<number>();
  const [progress, setProgress] = useState(1);

  useEffect(() => {
    if (startedAt === undefined || prefersLessMotion()) return;
    let frame = 0;
    const move = () => {
      const next = Math.min(1, (performance.now() - startedAt) / DURATION);
      setProgress(next);
      if (next < 1) frame = requestAnimationFrame(move);
    };
    move();
    return () => cancelAnimationFrame(frame);
  }, [startedAt]);

  return { progress, start: () => setStartedAt(performance.now()) };
};
