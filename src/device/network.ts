import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { NetworkChange } from './types/network';

export type { NetworkChange };

let isOnline = true;

export const NetworkCheck = {
  /** Called once at start, so that the first screens needn't wait for the state. */
  initialize: () => void NetworkCheck.getCurrentState(),
  getCurrentState: async (): Promise<boolean> => {
    const state = await getNetworkStateAsync().catch(() => undefined);
    isOnline = state?.isConnected ?? isOnline;
    return isOnline;
  },
  addListener: (_event: 'onNetworkChange', listener: (change: NetworkChange) => void) => {
    const subscription = addNetworkStateListener(({ isConnected = true }) => {
      isOnline = isConnected;
      listener({ isConnected });
    });
    return () => subscription.remove();
  },
};
