import { useEffect, useRef } from 'react';
import { useNetworkInfo } from './useNetworkInfo';

/** Calls `retry` each time the phone is online again. */
export const useRetryOnReconnect = (retry?: () => void) => {
  const { isConnected } = useNetworkInfo();
  const wasConnected = useRef(true);
  useEffect(() => {
    if (wasConnected.current === isConnected) return;
    wasConnected.current = isConnected;
    if (isConnected) retry?.();
  }, [isConnected, retry]);
};
