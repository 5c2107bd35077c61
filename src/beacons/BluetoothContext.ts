import { createContext } from 'react';
import type { Beacon } from './parseBeacon';

/** Who wants to hear the vehicles. The scan runs as long as anybody does. */
export type ScanReason =
  | 'FOLLOW_YOUR_RIDE'
  | 'FOLLOW_YOUR_RIDE_WIDGET'
  | 'SCAN_VEHICLES'
  | 'BOARDING_DIALOG'
  | 'TRIP_CONTEXT'
  | 'STOP_NOTIFICATION'
  | 'BLE_DEBUG';

export interface ScanState {
  isScanning: boolean;
  isEnabled: boolean;
  /** The vehicles around, in the order in which they were first heard. */
  beacons: Beacon[];
}

interface BluetoothValue extends ScanState {
  startScanning: (reason: ScanReason) => Promise<void>;
  stopScanning: (reason: ScanReason) => Promise<void>;
}

export const idleScan: ScanState = { isScanning: false, isEnabled: false, beacons: [] };

const nothing = async () => undefined;

/** For who shows all vehicles; `useBeaconOf` draws less for who follows one. */
export const BluetoothContext = createContext<BluetoothValue>({
  ...idleScan,
  startScanning: nothing,
  stopScanning: nothing,
});
BluetoothContext.displayName = 'BluetoothContext';
