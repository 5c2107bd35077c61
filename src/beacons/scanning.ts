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

/** Also those that still wait for the permission or for Bluetooth to be switched on. */
const reasons = new Set<ScanReason>();

const scan = () => {
  if (reasons.size && !BLE.isScanningNearbyDevices()) BLE.startScanningNearbyDevices();
};

/** Asks for the permission where it is missing. Afterwards it is known whether the adapter is on. */
export const allowBluetooth = async (): Promise<boolean> => {
  const hasPermission = preferencesSelectors.hasBluetoothPermission(getState());
  if (!hasPermission && !(await requestBluetoothPermission())) return false;
  if (BLE.isReady()) return true;
  BLE.initialize();
  // The adapter takes a moment to tell whether it is on.
  await wait(PAUSE);
  return true;
};

/** Whether vehicles can be heard now. Right after the start of the app that takes a moment to know. */
export const isBluetoothReady = async (): Promise<boolean> =>
  preferencesSelectors.hasBluetoothPermission(getState()) &&
  (await allowBluetooth()) &&
  BLE.isBluetoothEnabled();

/** Holds a reason. A scan that cannot start yet does so by itself once Bluetooth is on. */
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

/** Resumes what was wanted whenever Bluetooth comes on: a scan does not outlive its adapter. */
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
