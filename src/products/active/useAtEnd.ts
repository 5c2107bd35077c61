import { useEffect, useEffectEvent } from 'react';

/** Timers count no further than 24.8 days: a longer one would go off at once. */
const LONGEST = 2 ** 31 - 1;

/** Calls once when a moment comes. One that is over for a second or more is left in peace. */
export const useAtEnd = (moment: string | null | undefined, callback?: () => void) => {
  const ring = useEffectEvent(() => callback?.());

  useEffect(() => {
    const end = Date.parse(moment ?? '');
    if (!(end - Date.now() > -1000)) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const sleep = () => {
      const left = end - Date.now();
      timer = setTimeout(left > LONGEST ? sleep : ring, Math.min(Math.max(left, 0), LONGEST));
    };
    sleep();
    return () => clearTimeout(timer);
  }, [moment]);
};
