import { useEffect, useRef } from 'react';

/** Calls `retry` each time the phone is online again. */
export const useRetryOnReconnect = (isConnected: boolean, retry?: () => void) => {
  const wasConnected = useRef(true);
  useEffect(() => {
    if (wasConnected.current === isConnected) return;
    wasConnected.current = isConnected;
    if (isConnected) retry?.();
  }, [isConnected, retry]);
};
