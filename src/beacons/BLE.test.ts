import { showAlert } from '@/device/alert';
import { Bluetooth } from '@/device/bluetooth';
import { BLE } from './BLE';
import { toByteArray, toHexString } from './frame/bytes';
import { createCipher } from './frame/cipher';
import type { Beacon } from './parseBeacon';

jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  BEACON_CIPHER_KEY: '0123456789abcdef',
  BEACON_TRAILER: 'c0de',
}));
jest.mock('@/device/alert');
jest.mock('@/utils/logger', () => ({
  createLogger: () => ({ debug: jest.fn(), info: jest.fn(), warn: jest.fn(), error: jest.fn() }),
}));
jest.mock('@/device/facts', () => ({ ...jest.requireActual('@/device/facts'), isEmulator: () => false }));
jest.mock('@/device/bluetooth', () => {
  const heard: Record<string, (event: unknown) => void> = {};
  return {
    Bluetooth: {
      initBluetooth: jest.fn(),
      startDeviceScan: jest.fn(),
      stopDeviceScan: jest.fn(),
      addListener: jest.fn((name: string, listener: (event: unknown) => void) => {
        heard[name] = listener;
      }),
      heard,
    },
  };
});

const { heard } = Bluetooth as unknown as { heard: Record<string, (event: unknown) => void> };
const cipher = createCipher('0123456789abcdef');
const hex = (number: number, bytes: number) => number.toString(16).padStart(2 * bytes, '0');

let count = 0;
const frame = (vehicle: number, stop: number, order = ++count) =>
  `0000000000${toHexString(
    cipher.encipher(
      toByteArray(`${hex(order, 3)}${hex(vehicle, 3)}000001000030${hex(3652, 2)}${hex(stop, 3)}0001c0de`),
    ),
  )}`;
const hear = (vehicle: number, stop: number, rssi = -60, order?: number) =>
  heard.beacon!({ message: frame(vehicle, stop, order), rssi });

let lists: Beacon[][];
let listener: string;
const latest = () => lists.at(-1)!;

// The module keeps its timers for the app's whole lifetime.
beforeAll(() => void jest.useFakeTimers({ now: 1_800_000_000_000 }));

beforeEach(() => {
  lists = [];
  BLE.initialize();
  heard.state!('poweredOn');
  listener = BLE.addBeaconListListener(list => lists.push(list));
  BLE.startScanningNearbyDevices();
});

afterEach(() => {
  BLE.stopScanningNearbyDevices();
  jest.advanceTimersByTime(1500);
  BLE.removeBeaconListListener(listener);
});

it('registers with the phone once, and cannot scan while Bluetooth is off', () => {
  BLE.initialize();
  expect(Bluetooth.addListener).toHaveBeenCalledTimes(2);
  BLE.stopScanningNearbyDevices();
  heard.state!('poweredOff');
  expect(() => BLE.startScanningNearbyDevices()).toThrow('Bluetooth is not enabled.');
  expect(showAlert).toHaveBeenCalledWith('Bluetooth is not enabled.');
  expect(BLE.isScanningNearbyDevices()).toBe(false);
});

it('softens the strength, and shows a new stop with the first reading after the delay', () => {
  hear(2720, 1, -70);
  expect(latest()).toMatchObject([{ connectionStrength: -70, updateState: 'UNKNOWN' }]);
  hear(2720, 2, -80);
  hear(2720, 2, -60);
  jest.advanceTimersByTime(4999);
  expect(latest()).toMatchObject([
    { connectionStrength: -67.5, updateState: 'UPDATING', visibleStop: 1, beaconStop: 2 },
  ]);
  jest.advanceTimersByTime(1);
  expect(latest()).toMatchObject([{ visibleStop: 1 }]);
  hear(2720, 2);
  jest.advanceTimersByTime(750);
  expect(latest()).toMatchObject([{ visibleStop: 2 }]);
});

it('calls a vehicle frozen that repeats itself for five seconds, until it says something new', () => {
  const stateAfter = (time: number, order: number) => {
    jest.advanceTimersByTime(time);
    hear(2720, 1, -60, order);
    jest.advanceTimersByTime(750);
    return latest()[0]!.updateState;
  };
  expect(stateAfter(0, 7)).toBe('UNKNOWN');
  expect(stateAfter(1000, 7)).toBe('UPDATING');
  expect(stateAfter(3000, 7)).toBe('FROZEN');
  expect(stateAfter(0, 8)).toBe('UPDATING');
});

it('drops a vehicle that has been silent for eleven seconds', () => {
  hear(2720, 1);
  jest.advanceTimersByTime(10_900);
  expect(latest()).toHaveLength(1);
  jest.advanceTimersByTime(1000);
  expect(latest()).toHaveLength(0);
});

it('tells lists at once after a quiet time, then once per 750 ms, the last one always', () => {
  const seen: number[] = [];
  const id = BLE.addBeaconListListener(list => seen.push(list.length));
  for (const vehicle of [1, 2, 3, 4]) hear(vehicle, 1);
  expect(seen).toEqual([1]);
  jest.advanceTimersByTime(750);
  expect(seen).toEqual([1, 4]);
  // In the background Android's timers stand still.
  jest.setSystemTime(Date.now() + 750);
  hear(5, 1);
  expect(seen).toEqual([1, 4, 5]);
  hear(6, 1);
  BLE.stopScanningNearbyDevices();
  jest.advanceTimersByTime(750);
  expect(seen).toEqual([1, 4, 5, 0]);
  BLE.removeBeaconListListener(id);
});

it('leaves the list alone when a stranger is heard', () => {
  hear(2720, 1);
  heard.beacon!({ message: '1aff4c000215', rssi: -40 });
  jest.advanceTimersByTime(750);
  expect(latest()).toHaveLength(1);
});
