import { toByteArray, toHexString } from '@/beacons/frame/bytes';
import { createCipher } from '@/beacons/frame/cipher';
import type { Moment, Ride, World } from '../world';
import { beaconSettings } from './settings';

/** The header of the Bluetooth advertisement: length, type and manufacturer, then a fixed byte. */
const HEADER = '19fffffe01';

const hex = (number: number, bytes: number) => (number % 256 ** bytes).toString(16).padStart(2 * bytes, '0');

/** The last stop that the vehicle has left; before its departure, the first one. */
const lastStopOf = (world: World, ride: Ride, at: Moment) => {
  const calls = world.callsOf(ride, at).filter(({ statuses }) => !statuses.includes('NOT_SERVED'));
  const next = calls.findIndex(({ isHighlighted }) => isHighlighted);
  const isOver = calls[0]?.statuses.includes('DEPARTED') && next < 0;
  return (isOver ? calls.at(-1) : calls[Math.max(0, next - 1)])?.stop;
};

export const createFrames = (world: World) => {
  const { key, trailer } = beaconSettings();
  const cipher = createCipher(key);

  /** A frame of a vehicle's beacon. It contains a sequence number, so no two are equal. */
  return (vehicleNumber: string, ride: Ride | undefined, at: Moment, order: number) => {
    const stop = ride && lastStopOf(world, ride, at);
    const payload = [
      hex(order, 3),
      hex(Number(vehicleNumber), 3),
      hex(ride?.block ?? 0, 3),
      hex(ride?.journey ?? 0, 3),
      hex(Number(ride?.line.groupId ?? 0), 2),
      hex(Number(stop?.id ?? 0), 3),
      hex(ride?.line.entityNumber ?? 0, 2),
      trailer,
    ].join('');
    return HEADER + toHexString(cipher.encipher(toByteArray(payload)));
  };
};
