import { useSyncExternalStore } from 'react';
import {
  getBeaconFrozenIntervalInMilliseconds,
  getBeaconInactiveDuration,
  getBeaconVisibleStopUpdateDelay,
  getConfig,
} from '@/config/remoteConfig';
import { showAlert } from '@/device/alert';
import { Bluetooth, type AdapterState } from '@/device/bluetooth';
import { isEmulator } from '@/device/facts';
import { isAndroid } from '@/store/deviceInfo';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { createListeners } from '@/utils/createListeners';
import { beaconLog } from './scanner/beaconLog';
import { emulateVehicle } from './scanner/emulator';
import { frozenSinceOf, isStillThere, mergeReadings } from './scanner/merge';
import { createRegistry } from './scanner/registry';
import { throttle } from './scanner/throttle';
import { parseBeacon, type Beacon, type BeaconFrame } from './parseBeacon';

const logger = createLogger('BLE');

const LIST_PERIOD = 750;
/** Android silently stops a scan after half an hour, so it is restarted before that. */
const SCAN_PERIOD = 25 * 60 * 1000;
const NOT_ENABLED = 'Bluetooth is not enabled.';

let initState: 'NOT_INITIALISED' | 'INITIALISING' | 'INITIALISED' = 'NOT_INITIALISED';
let isEnabled = false;
let isScanning = false;
/** One per vehicle, in the order of their first frame. Replaced by a new array at each change. */
let beacons: Beacon[] = [];
/** Kept when a vehicle disappears: a faulty beacon that comes back is still faulty. */
const frozenSince = new Map<string, number>();
let inactiveDuration = 0;
let visibleStopDelay = 0;
let timers: ReturnType<typeof setInterval>[] = [];
let stopEmulator: (() => void) | undefined;

const beaconListeners = createRegistry<Beacon>();
const listListeners = createRegistry<Beacon[]>();
const stateListeners = createListeners<boolean>();
const scanningListeners = createListeners<boolean>();
const tellList = throttle(() => listListeners.tell(beacons), LIST_PERIOD);

const publish = (beacon: Beacon) => {
  beaconListeners.tell(beacon);
  beaconLog.add(beacon);
  tellList();
};

const merge = (previous: Beacon, next: Beacon): Beacon => {
  const { vehicleNumber } = next;
  const now = Date.now();
  const since = frozenSinceOf(previous, next, frozenSince.get(vehicleNumber));
  if (since === undefined) frozenSince.delete(vehicleNumber);
  else frozenSince.set(vehicleNumber, since);
  const isFrozen = since !== undefined && now - since >= getBeaconFrozenIntervalInMilliseconds(getConfig());
  if (isFrozen) void logEvent('FROZEN_BEACON_DETECTED', { vehicleNumber });
  return mergeReadings(previous, next, { now, visibleStopDelay, isFrozen });
};

const hear = (frame: BeaconFrame) => {
  // A frame can arrive just after the scan was stopped.
  if (!isScanning) return;
  let reading: Beacon;
  try {
    reading = parseBeacon(frame);
  } catch (error) {
    logger.error(error);
    return;
  }
  const previous = beacons.find(({ vehicleNumber }) => vehicleNumber === reading.vehicleNumber);
  const merged = previous ? merge(previous, reading) : reading;
  beacons = previous ? beacons.map(beacon => (beacon === previous ? merged : beacon)) : [...beacons, merged];
  publish(merged);
};

const followAdapter = (state: AdapterState) => {
  isEnabled = state === 'poweredOn' || isEmulator();
  initState = 'INITIALISED';
  stateListeners.call(isEnabled);
};

const prune = () => {
  const now = Date.now();
  const left = beacons.filter(beacon => isStillThere(beacon, now, inactiveDuration));
  if (left.length === beacons.length) return;
  beacons = left;
  tellList();
};

const restartScan = () => {
  logger.debug('Android - stopDeviceScan');
  Bluetooth.stopDeviceScan();
  logger.debug('Android - startDeviceScan');
  Bluetooth.startDeviceScan();
};

const listenTo =
  (listeners: ReturnType<typeof createListeners<boolean>>, read: () => boolean) =>
  (callback: (value: boolean) => void) => {
    const stop = listeners.add(callback);
    callback(read());
    return stop;
  };

const isBluetoothEnabled = () => isEnabled;
const isScanningNearbyDevices = () => isScanning;
export const listenToBluetoothState = listenTo(stateListeners, isBluetoothEnabled);
const listenToIsBluetoothScanning = listenTo(scanningListeners, isScanningNearbyDevices);

export const useIsBluetoothEnabled = () => useSyncExternalStore(listenToBluetoothState, isBluetoothEnabled);
export const useIsScanning = () => useSyncExternalStore(listenToIsBluetoothScanning, isScanningNearbyDevices);

/** Scans for the beacons of vehicles nearby. Only `BluetoothProvider` starts and stops it. */
export const BLE = {
  isBluetoothEnabled,
  isScanningNearbyDevices,
  /** Whether the adapter has reported its state. */
  isReady: () => initState === 'INITIALISED',

  initialize: () => {
    logger.debug('initialize()');
    if (initState === 'INITIALISED') return;
    const config = getConfig();
    inactiveDuration = getBeaconInactiveDuration(config);
    visibleStopDelay = getBeaconVisibleStopUpdateDelay(config);
    if (initState === 'NOT_INITIALISED') {
      Bluetooth.addListener('beacon', hear);
      Bluetooth.addListener('state', followAdapter);
    }
    initState = 'INITIALISING';
    Bluetooth.initBluetooth();
  },

  startScanningNearbyDevices: () => {
    if (!isEnabled) {
      logger.warn('Aborting device scan, bluetooth is not on.');
      showAlert(NOT_ENABLED);
      throw new Error(NOT_ENABLED);
    }
    beaconLog.begin();
    isScanning = true;
    scanningListeners.call(true);
    if (isEmulator()) {
      stopEmulator = emulateVehicle(beacon => {
        beacons = [beacon];
        publish(beacon);
      });
    } else {
      Bluetooth.startDeviceScan();
      if (isAndroid()) timers.push(setInterval(restartScan, SCAN_PERIOD));
    }
    timers.push(setInterval(prune, 1000));
  },

  stopScanningNearbyDevices: () => {
    if (isScanning) Bluetooth.stopDeviceScan();
    timers.forEach(clearInterval);
    timers = [];
    stopEmulator?.();
    stopEmulator = undefined;
    beaconLog.end();
    isScanning = false;
    beacons = [];
    tellList();
    scanningListeners.call(false);
  },

  /** Called for every frame. */
  addBeaconListener: beaconListeners.add,
  removeBeaconListener: beaconListeners.remove,
  /** Called with the whole list: at once if it isn't empty, then at a limited rate. */
  addBeaconListListener: (callback: (list: Beacon[]) => void) => {
    const id = listListeners.add(callback);
    if (beacons.length) callback(beacons);
    return id;
  },
  removeBeaconListListener: listListeners.remove,
  setIsLoggingEnabled: beaconLog.setIsEnabled,
};
