import { useEffect, useState } from 'react';
import { untilIdle } from '@/utils/untilIdle';

let hasRested = false;

/** Whether the app has had nothing to do since it opened. What can wait does: the first departures come before it. */
export const useFirstRest = () => {
  const [isOver, setOver] = useState(hasRested);
  useEffect(() => {
    if (isOver) return;
    void untilIdle().then(() => {
      hasRested = true;
      setOver(true);
    });
  }, [isOver]);
  return isOver;
};
