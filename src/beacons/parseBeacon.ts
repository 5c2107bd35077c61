import { BEACON_TRAILER } from '@/config/buildConfig';
import { decrypt } from './decrypt';
import { toByteArray, toHexString, toNumber } from './frame/bytes';

export type BeaconUpdateState = 'UNKNOWN' | 'UPDATING' | 'FROZEN';

/** The fields of a beacon, with the backend's names. */
export interface Beacon {
  __typename: 'Beacon';
  /** The received frame, in hexadecimal. */
  originalMessage: string;
  decryptedMessage: string;
  timestamp: number;
  vehicleNumber: string;
  block: number;
  journey: number;
  /** The id of the line group. */
  line: number;
  /** The stop in the frame. */
  beaconStop: number;
  /** The stop to show: a new one appears with a delay. */
  visibleStop: number;
  zone: number;
  /** When a new stop is shown. */
  stopChangePerformed: number;
  /** Negative; closer to 0 is stronger. 0 if unknown. */
  connectionStrength: number;
  updateState: BeaconUpdateState;
}

export interface BeaconFrame {
  message: string;
  rssi?: number;
}

const HEADER = 5;
const TRAILER = 2;
/** Offset and length in bytes of each value in the payload. */
const places = {
  vehicleNumber: [3, 3],
  block: [6, 3],
  journey: [9, 3],
  line: [12, 2],
  stop: [14, 3],
  zone: [17, 2],
} as const;
const MIN_PAYLOAD_LENGTH = 19 + TRAILER;

/** Numbers with five digits get a leading zero. */
const vehicleNumberOf = (number: number) => {
  const digits = String(number);
  return digits.length === 5 ? `0${digits}` : digits;
};

/** Parses a frame; throws if it isn't one of the operator's. */
export const parseBeacon = ({ message, rssi }: BeaconFrame): Beacon => {
  const payload = decrypt(toByteArray(message).subarray(HEADER));
  const decryptedMessage = toHexString(payload);
  const isGenuine = toHexString(payload.subarray(-TRAILER)) === BEACON_TRAILER.toLowerCase();
  if (!isGenuine || payload.length < MIN_PAYLOAD_LENGTH) {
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
