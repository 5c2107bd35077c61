import { useEffect, useRef } from 'react';

/** Tries again once each time the connection comes back; never when it was there all along. */
export const useRetryOnReconnect = (isConnected: boolean, retry?: () => void) => {
  const wasConnected = useRef(true);
  useEffect(() => {
    if (wasConnected.current === isConnected) return;
    wasConnected.current = isConnected;
    if (isConnected) retry?.();
  }, [isConnected, retry]);
};
