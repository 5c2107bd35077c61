import { toByteArray, toHexString } from '@/beacons/frame/bytes';
import { createCipher } from '@/beacons/frame/cipher';
import type { Moment, Ride, World } from '../world';
import { beaconSettings } from './settings';

/** As a phone hears it: the length, the type and the maker of an advertisement, then a byte of its own. */
const HEADER = '19fffffe01';

const hex = (number: number, bytes: number) => (number % 256 ** bytes).toString(16).padStart(2 * bytes, '0');

/** The stop that the vehicle left last; before its first departure the one where it stands. */
const lastStopOf = (world: World, ride: Ride, at: Moment) => {
  const calls = world.callsOf(ride, at).filter(({ statuses }) => !statuses.includes('NOT_SERVED'));
  const next = calls.findIndex(({ isHighlighted }) => isHighlighted);
  const isOver = calls[0]?.statuses.includes('DEPARTED') && next < 0;
  return (isOver ? calls.at(-1) : calls[Math.max(0, next - 1)])?.stop;
};

export const createFrames = (world: World) => {
  const { key, trailer } = beaconSettings();
  const cipher = createCipher(key);

  /** One frame of a vehicle's beacon. No two are equal, since each carries its number. */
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
