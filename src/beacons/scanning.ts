import { requestBluetoothPermission } from '@/store/devicePermissions';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { wait } from '@/utils/wait';
import { syncBeaconsWithBeaconData } from './beaconInfoCache';
import { BLE, listenToBluetoothState } from './BLE';
import type { ScanReason } from './BluetoothContext';

const logger = createLogger('Scanning');
const PAUSE = 500;

/** Including those that wait for the permission or for Bluetooth. */
const reasons = new Set<ScanReason>();

const scan = () => {
  if (reasons.size && !BLE.isScanningNearbyDevices()) BLE.startScanningNearbyDevices();
};

/** Requests the permission if necessary, then waits until the adapter's state is known. */
export const allowBluetooth = async (): Promise<boolean> => {
  const hasPermission = preferencesSelectors.hasBluetoothPermission(getState());
  if (!hasPermission && !(await requestBluetoothPermission())) return false;
  if (BLE.isReady()) return true;
  BLE.initialize();
  // The adapter takes a moment to report its state.
  await wait(PAUSE);
  return true;
};

/** Whether a scan is possible now. Right after the app's start this takes a moment. */
export const isBluetoothReady = async (): Promise<boolean> =>
  preferencesSelectors.hasBluetoothPermission(getState()) &&
  (await allowBluetooth()) &&
  BLE.isBluetoothEnabled();

/** Adds a reason. If Bluetooth is off, the scan starts as soon as it is switched on. */
export const startScanning = async (reason: ScanReason): Promise<void> => {
  reasons.add(reason);
  try {
    if (await allowBluetooth()) scan();
  } catch (error) {
    logger.warn('The scan has to wait', reason, error);
  }
};

export const stopScanning = async (reason: ScanReason): Promise<void> => {
  reasons.delete(reason);
  if (reasons.size || !BLE.isScanningNearbyDevices()) return;
  BLE.stopScanningNearbyDevices();
  await wait(PAUSE);
  if (!reasons.size) syncBeaconsWithBeaconData([]);
};

/** Restarts the scan when Bluetooth is switched on again, since switching it off ends the scan. */
export const resumeWithBluetooth = () => {
  let wasEnabled = BLE.isBluetoothEnabled();
  return listenToBluetoothState(isEnabled => {
    const isBack = isEnabled && !wasEnabled;
    wasEnabled = isEnabled;
    if (!isBack) return;
    if (BLE.isScanningNearbyDevices()) BLE.stopScanningNearbyDevices();
    scan();
  });
};
