import { useEffect, useEffectEvent } from 'react';

/** The longest delay of a timer; a longer one would fire at once. */
const MAX_DELAY = 2 ** 31 - 1;

/** Calls back once at this moment. Not if it is already over by a second or more. */
export const useAtEnd = (moment: string | null | undefined, callback?: () => void) => {
  const ring = useEffectEvent(() => callback?.());

  useEffect(() => {
    const end = Date.parse(moment ?? '');
    if (!(end - Date.now() > -1000)) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const sleep = () => {
      const left = end - Date.now();
      timer = setTimeout(left > MAX_DELAY ? sleep : ring, Math.min(Math.max(left, 0), MAX_DELAY));
    };
    sleep();
    return () => clearTimeout(timer);
  }, [moment]);
};
