import { createContext } from 'react';
import type { Beacon } from './parseBeacon';

/** Why a scan is needed. It runs while there is at least one reason. */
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
  /** The vehicles nearby, in the order of their first frame. */
  beacons: Beacon[];
}

interface BluetoothValue extends ScanState {
  startScanning: (reason: ScanReason) => Promise<void>;
  stopScanning: (reason: ScanReason) => Promise<void>;
}

export const idleScan: ScanState = { isScanning: false, isEnabled: false, beacons: [] };

const nothing = async () => undefined;

/** Renders on every scan result. To follow a single vehicle use `useBeaconOf`. */
export const BluetoothContext = createContext<BluetoothValue>({
  ...idleScan,
  startScanning: nothing,
  stopScanning: nothing,
});
BluetoothContext.displayName = 'BluetoothContext';
