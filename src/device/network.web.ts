import type { NetworkChange } from './types/network';
import { reachability } from './parts/reachability';
import { onPhoneChange, phone } from './simulated/phone';

export type { NetworkChange };

const isConnected = () => reachability.isConnected() && phone.state.isOnline;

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
    const stops = [onPhoneChange(look), reachability.onChange(look)];
    return () => stops.forEach(stop => stop());
  },
};
