import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import { BleManager, ScanMode, State, type Device } from 'react-native-ble-plx';
import { createEventEmitter } from '@/utils/createEventEmitter';
import { openSettings } from './permissions';
import type { AdapterState, RadioEvents } from './types/bluetooth';

export type { AdapterState };

const { addListener, emit } = createEventEmitter<RadioEvents>();

/** Its length, the type of what a maker may fill as it likes, the maker's number and 22 bytes. */
const FRAME_LENGTH = 26;
const OF_ITS_MAKER = 0xff;

const hex = (byte: number) => byte.toString(16).padStart(2, '0');

/** The advertisement as it went through the air. The library leaves out length and type, on both systems alike. */
const messageOf = (device: Device): string | undefined => {
  const data = atob(device.manufacturerData ?? '');
  // Headphones, watches and other phones advertise, too.
  if (data.length + 2 !== FRAME_LENGTH) return undefined;
  const bytes = [FRAME_LENGTH - 1, OF_ITS_MAKER, ...Array.from(data, character => character.charCodeAt(0))];
  return bytes.map(hex).join('');
};

let manager: BleManager | undefined;

const hear = (_: unknown, device: Device | null) => {
  const message = device && messageOf(device);
  if (message) emit('beacon', { message, rssi: device.rssi ?? undefined });
};

const tellState = (state: State) => emit('state', state === State.PoweredOn ? 'poweredOn' : 'poweredOff');

export const Bluetooth = {
  /** Tells the state of the adapter, now and whenever it changes. */
  initBluetooth: (): void => {
    if (manager) {
      manager.state().then(tellState, () => emit('state', 'poweredOff'));
      return;
    }
    manager = new BleManager();
    manager.onStateChange(tellState, true);
  },
  startDeviceScan: (): void => {
    // Each frame of a vehicle counts, not only its first.
    const options = { allowDuplicates: true, scanMode: ScanMode.LowLatency };
    manager?.startDeviceScan(null, options, hear).catch(() => undefined);
  },
  stopDeviceScan: (): void => {
    manager?.stopDeviceScan().catch(() => undefined);
  },
  addListener,
};

/** Android puts the question to the traveller; iOS leaves the switch to its settings. */
export const requestToEnable = async (): Promise<void> => {
  if (Platform.OS === 'android') await startActivityAsync('android.bluetooth.adapter.action.REQUEST_ENABLE');
  // This address is no promise of iOS.
  else await Linking.openURL('App-Prefs:Bluetooth').catch(() => openSettings());
};
