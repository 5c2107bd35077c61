import type { NetworkChange } from './types/network';
import { onPhoneChange, phone } from './simulated/phone';

export type { NetworkChange };

const isConnected = () => navigator.onLine && phone.state.isOnline;

export const NetworkCheck = {
  initialize: () => undefined,
  getCurrentState: async (): Promise<boolean> => isConnected(),
  addListener: (_event: 'onNetworkChange', listener: (change: NetworkChange) => void) => {
    let known = isConnected();
    const look = () => {
      if (isConnected() === known) return;
      known = !known;
      listener({ isConnected: known });
    };
    const stopFollowing = onPhoneChange(look);
    window.addEventListener('online', look);
    window.addEventListener('offline', look);
    return () => {
      stopFollowing();
      window.removeEventListener('online', look);
      window.removeEventListener('offline', look);
    };
  },
};
