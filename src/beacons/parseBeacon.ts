import { BEACON_TRAILER } from '@/config/buildConfig';
import { decrypt } from './decrypt';
import { toByteArray, toHexString, toNumber } from './frame/bytes';

export type BeaconUpdateState = 'UNKNOWN' | 'UPDATING' | 'FROZEN';

/** What a vehicle's beacon tells; the backend knows the fields by these names, too. */
export interface Beacon {
  __typename: 'Beacon';
  /** The frame as it was received, in hexadecimal text. */
  originalMessage: string;
  decryptedMessage: string;
  timestamp: number;
  vehicleNumber: string;
  block: number;
  journey: number;
  /** The line group. */
  line: number;
  /** The stop that the frame names. */
  beaconStop: number;
  /** The stop at which the vehicle counts as being: a new one shows a little later. */
  visibleStop: number;
  zone: number;
  /** From then on a new stop shows. */
  stopChangePerformed: number;
  /** Negative, and nearer to 0 the stronger; 0 when the phone did not tell. */
  connectionStrength: number;
  updateState: BeaconUpdateState;
}

/** A frame as the radio hands it on. */
export interface BeaconFrame {
  message: string;
  rssi?: number;
}

const HEADER = 5;
const TRAILER = 2;
/** The first byte and the number of bytes of each value in the payload. */
const places = {
  vehicleNumber: [3, 3],
  block: [6, 3],
  journey: [9, 3],
  line: [12, 2],
  stop: [14, 3],
  zone: [17, 2],
} as const;
const SHORTEST_PAYLOAD = 19 + TRAILER;

/** Numbers of five digits are known with a leading zero, others as they are. */
const vehicleNumberOf = (number: number) => {
  const digits = String(number);
  return digits.length === 5 ? `0${digits}` : digits;
};

/** Reads one frame; throws when it is none of the company's. */
export const parseBeacon = ({ message, rssi }: BeaconFrame): Beacon => {
  const payload = decrypt(toByteArray(message).subarray(HEADER));
  const decryptedMessage = toHexString(payload);
  const isGenuine = toHexString(payload.subarray(-TRAILER)) === BEACON_TRAILER.toLowerCase();
  if (!isGenuine || payload.length < SHORTEST_PAYLOAD) {
    throw new Error(`Incorrect beacon checksum, encrypted = ${message}, decrypted = ${decryptedMessage}`);
  }
  const read = (name: keyof typeof places) => {
    const [from, length] = places[name];
    return toNumber(payload.subarray(from, from + length));
  };
  const now = Date.now();
  const stop = read('stop');
  return {
    __typename: 'Beacon',
    originalMessage: message,
    decryptedMessage,
    timestamp: now,
    vehicleNumber: vehicleNumberOf(read('vehicleNumber')),
    block: read('block'),
    journey: read('journey'),
    line: read('line'),
    beaconStop: stop,
    visibleStop: stop,
    zone: read('zone'),
    stopChangePerformed: now,
    connectionStrength: rssi ?? 0,
    updateState: 'UNKNOWN',
  };
};
