import type { Beacon } from '../parseBeacon';

interface Circumstances {
  now: number;
  /** In seconds, until a new stop is shown. */
  visibleStopDelay: number;
  isFrozen: boolean;
}

/** Since when a vehicle has been sending the same frame; undefined if it has changed. */
export const frozenSinceOf = (previous: Beacon, next: Beacon, known?: number): number | undefined =>
  next.originalMessage === previous.originalMessage ? (known ?? previous.timestamp) : undefined;

/** Smooths the signal strength, and delays a change of stop, which beacons send before the vehicle has arrived. */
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

/** In whole seconds: with 10 allowed, a vehicle is removed after 11. */
export const isStillThere = (beacon: Beacon, now: number, inactiveDuration: number) =>
  Math.floor((now - beacon.timestamp) / 1000) <= inactiveDuration;
