import { emit } from './events';
import { machine } from './machine';
import { doingNothing } from './nothing';
import { getPosition } from './positions';

let isBluetoothOn = true;
let stopHearing: (() => void) | undefined;

const state = () => (isBluetoothOn ? 'PoweredOn' : 'PoweredOff');

export const setBluetooth = (isOn: boolean) => {
  isBluetoothOn = isOn;
  emit('StateChangeEvent', state());
};

const toBase64 = (hex: string) =>
  btoa(hex.replace(/../g, byte => String.fromCharCode(Number.parseInt(byte, 16))));

/** The library leaves out the length and the type, two bytes. */
const tell = (frame: string) => {
  const { message, rssi } = JSON.parse(frame) as { message: string; rssi: number };
  emit('ScanEvent', [null, { id: message, rssi, manufacturerData: toBase64(message.slice(4)) }]);
};

let vehiclesInRange: string[] | undefined;

/** The local network sends what the vehicles near the phone would send. They are also heard without a connection. */
const hearVehicles = () => {
  const { latitude, longitude } = getPosition();
  const query = vehiclesInRange ? `vehicles=${vehiclesInRange.join()}` : `lt=${latitude}&ln=${longitude}`;
  return machine.send(
    { url: `${machine.network}/beacons?${query}` },
    { onData: (_, text) => [...text.matchAll(/^data: (.*)$/gm)].forEach(([, frame]) => tell(frame!)) },
  );
};

/** From now on the phone hears these vehicles wherever they are, and no others. */
export const setVehiclesInRange = (numbers: string[]) => {
  vehiclesInRange = numbers;
  if (!stopHearing) return;
  stopHearing();
  stopHearing = hearVehicles();
};

const eventNames = ['ScanEvent', 'ReadEvent', 'StateChangeEvent', 'RestoreStateEvent', 'DisconnectionEvent'];

export const beaconModules = {
  BlePlx: {
    ...Object.fromEntries(eventNames.map(name => [name, name])),
    ...doingNothing('createClient', 'destroyClient', 'setLogLevel'),
    state: async () => state(),
    startDeviceScan: async () => {
      if (!isBluetoothOn) throw new Error('Bluetooth is off');
      stopHearing ??= hearVehicles();
    },
    stopDeviceScan: async () => {
      stopHearing?.();
      stopHearing = undefined;
    },
  },
};
