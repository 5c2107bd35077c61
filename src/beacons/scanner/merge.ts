import type { Beacon } from '../parseBeacon';

interface Circumstances {
  now: number;
  /** How long a new stop stays out of sight, in seconds. */
  visibleStopDelay: number;
  isFrozen: boolean;
}

/** Since when a vehicle repeats the same frame: the first of the equal ones counts. */
export const frozenSinceOf = (previous: Beacon, next: Beacon, known?: number): number | undefined =>
  next.originalMessage === previous.originalMessage ? (known ?? previous.timestamp) : undefined;

/** A vehicle's next reading, softened by the one before: beacons waver, and name a stop before the doors close. */
export const mergeReadings = (
  previous: Beacon,
  next: Beacon,
  { now, visibleStopDelay, isFrozen }: Circumstances,
): Beacon => {
  const stopChangePerformed =
    previous.beaconStop === next.beaconStop ? previous.stopChangePerformed : now + visibleStopDelay * 1000;
  const isHeldBack = visibleStopDelay > 0 && stopChangePerformed > now;
  return {
    ...next,
    connectionStrength: (next.connectionStrength + previous.connectionStrength) / 2,
    stopChangePerformed,
    visibleStop: isHeldBack ? previous.visibleStop : next.beaconStop,
    updateState: isFrozen ? 'FROZEN' : 'UPDATING',
  };
};

/** Whole seconds count: with 10 allowed, a vehicle goes when the eleventh is full. */
export const isStillThere = (beacon: Beacon, now: number, inactiveDuration: number) =>
  Math.floor((now - beacon.timestamp) / 1000) <= inactiveDuration;
