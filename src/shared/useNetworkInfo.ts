import { useEffect, useState } from 'react';
import { NetworkCheck } from '@/device/network';

/** Whether the phone is online; true until the state is known. */
export const useNetworkInfo = () => {
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => {
    let stopListening = () => {};
    let isGone = false;
    const follow = async () => {
      const state = await NetworkCheck.getCurrentState();
      if (isGone) return;
      setIsConnected(state);
      stopListening = NetworkCheck.addListener('onNetworkChange', change =>
        setIsConnected(change.isConnected),
      );
    };
    follow().catch(() => undefined);
    return () => {
      isGone = true;
      stopListening();
    };
  }, []);

  return { isConnected };
};
