import { renderHook } from '@testing-library/react-native';
import { Bluetooth } from '@/device/bluetooth';
import { requestBluetoothPermission } from '@/store/devicePermissions';
import { syncBeaconsWithBeaconData } from './beaconInfoCache';
import { BLE } from './BLE';
import { resumeWithBluetooth, startScanning, stopScanning } from './scanning';
import { useScanning } from './useScanning';

jest.mock('./beaconInfoCache');
jest.mock('@/device/alert');
jest.mock('@/store/devicePermissions');
jest.mock('@/store/storeRef');
jest.mock('@/store/preferences', () => {
  const preferences = { hasPermission: false };
  return { preferences, preferencesSelectors: { hasBluetoothPermission: () => preferences.hasPermission } };
});
jest.mock('@/utils/logger', () => ({
  createLogger: () => ({ debug: jest.fn(), info: jest.fn(), warn: jest.fn(), error: jest.fn() }),
}));
jest.mock('@/device/facts', () => ({ ...jest.requireActual('@/device/facts'), isEmulator: () => false }));
jest.mock('@/device/bluetooth', () => {
  const phone = { tellState: jest.fn(), isOn: true };
  return {
    Bluetooth: {
      phone,
      initBluetooth: () => setTimeout(() => phone.tellState(phone.isOn ? 'poweredOn' : 'poweredOff'), 100),
      startDeviceScan: jest.fn(),
      stopDeviceScan: jest.fn(),
      addListener: (name: string, listener: (state: string) => void) => {
        if (name === 'state') phone.tellState.mockImplementation(listener);
      },
    },
  };
});

const { phone } = Bluetooth as unknown as { phone: { tellState: (state: string) => void } };
const { preferences } = jest.requireMock('@/store/preferences');
let answer: (isGranted: boolean) => void;

beforeAll(() => {
  jest.useFakeTimers();
  jest.mocked(requestBluetoothPermission).mockImplementation(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
});

it('does not scan for who left while the traveller was still asked', async () => {
  const start = startScanning('SCAN_VEHICLES');
  await stopScanning('SCAN_VEHICLES');
  answer(true);
  await jest.advanceTimersByTimeAsync(500);
  await start;
  expect(BLE.isBluetoothEnabled()).toBe(true);
  expect(BLE.isScanningNearbyDevices()).toBe(false);
  preferences.hasPermission = true;
});

it('scans once for all, until the last has left, and then forgets what it knew', async () => {
  const { unmount } = renderHook(() => useScanning('TRIP_CONTEXT'));
  await jest.advanceTimersByTimeAsync(500);
  expect(BLE.isScanningNearbyDevices()).toBe(true);
  unmount();
  await jest.advanceTimersByTimeAsync(500);
  expect(BLE.isScanningNearbyDevices()).toBe(false);
  jest.clearAllMocks();
  await startScanning('SCAN_VEHICLES');
  await startScanning('TRIP_CONTEXT');
  await startScanning('TRIP_CONTEXT');
  expect(Bluetooth.startDeviceScan).toHaveBeenCalledTimes(1);
  await stopScanning('TRIP_CONTEXT');
  expect(BLE.isScanningNearbyDevices()).toBe(true);
  void stopScanning('SCAN_VEHICLES');
  expect(BLE.isScanningNearbyDevices()).toBe(false);
  expect(syncBeaconsWithBeaconData).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(500);
  expect(syncBeaconsWithBeaconData).toHaveBeenCalledWith([]);
});

it('begins by itself what waited for Bluetooth, but not for who gave up', async () => {
  const stopResuming = resumeWithBluetooth();
  phone.tellState('poweredOff');
  await startScanning('SCAN_VEHICLES');
  expect(BLE.isScanningNearbyDevices()).toBe(false);
  phone.tellState('poweredOn');
  expect(BLE.isScanningNearbyDevices()).toBe(true);

  phone.tellState('poweredOff');
  void stopScanning('SCAN_VEHICLES');
  phone.tellState('poweredOn');
  expect(BLE.isScanningNearbyDevices()).toBe(false);
  stopResuming();
});
