import { useCallback, useLayoutEffect, useRef } from 'react';

/** Stays the same for whoever holds it, and always does what the latest one does. */
export const useLatestCallback = <Args extends unknown[], Result>(callback: (...args: Args) => Result) => {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
};
