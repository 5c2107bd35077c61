import { useEffect, useState } from 'react';
import { untilIdle } from '@/utils/untilIdle';

let wasIdle = false;

/** Whether the app has had nothing to do since it opened. What can wait does: the first departures come before it. */
export const useFirstIdle = () => {
  const [isOver, setOver] = useState(wasIdle);
  useEffect(() => {
    if (isOver) return;
    void untilIdle().then(() => {
      wasIdle = true;
      setOver(true);
    });
  }, [isOver]);
  return isOver;
};
