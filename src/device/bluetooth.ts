import { startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import { BleManager, ScanMode, State, type Device } from 'react-native-ble-plx';
import { createEventEmitter } from '@/utils/createEventEmitter';
import { openSettings } from './permissions';
import type { AdapterState, RadioEvents } from './types/bluetooth';

export type { AdapterState };

const { addListener, emit } = createEventEmitter<RadioEvents>();

/** Length byte, type byte, two bytes for the manufacturer and 22 bytes of data. */
const FRAME_LENGTH = 26;
const OF_ITS_MAKER = 0xff;

const hex = (byte: number) => byte.toString(16).padStart(2, '0');

/** The advertisement as it was sent: the library removes its length and type bytes, on both systems. */
const messageOf = (device: Device): string | undefined => {
  const data = atob(device.manufacturerData ?? '');
  // Other devices, such as headphones and watches, advertise too.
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
  /** Reports the adapter's state, now and after each change. */
  initBluetooth: (): void => {
    if (manager) {
      manager.state().then(tellState, () => emit('state', 'poweredOff'));
      return;
    }
    manager = new BleManager();
    manager.onStateChange(tellState, true);
  },
  startDeviceScan: (): void => {
    // Every frame is needed, not only the first of each vehicle.
    const options = { allowDuplicates: true, scanMode: ScanMode.LowLatency };
    manager?.startDeviceScan(null, options, hear).catch(() => undefined);
  },
  stopDeviceScan: (): void => {
    manager?.stopDeviceScan().catch(() => undefined);
  },
  addListener,
};

/** Android shows a dialog; on iOS the traveller has to use the settings. */
export const requestToEnable = async (): Promise<void> => {
  if (Platform.OS === 'android') await startActivityAsync('android.bluetooth.adapter.action.REQUEST_ENABLE');
  // An undocumented address, which iOS may stop supporting.
  else await Linking.openURL('App-Prefs:Bluetooth').catch(() => openSettings());
};
