import type { Beacon } from '@/beacons/parseBeacon';
import type { ActiveStopNotification } from '@/notifications/stopAlarm';
import { needsPlace } from './geofence';
import { progressOf } from './progress';

/** What the company has just answered about the vehicle of an alarm. */
export interface Answer {
  /** Why the vehicle doesn't take the traveller to the stop any more; undefined if it may. */
  fault?: string;
  /** Whether the vehicle has left the stop, as far as the company knows. */
  hasPassed?: boolean;
  /** Whether the ride must be over. */
  isOld: boolean;
  /** Undefined if it can't be told. */
  hasLeft?: boolean;
}

export interface Situation {
  /** The vehicles in range; none while Bluetooth is off. */
  beacons: Beacon[];
  isInFront: boolean;
  /** Whether the alarm can still ring in the pocket. */
  canRing: boolean;
  answer?: Answer;
}

/**
 * - ring: the traveller's stop is the next one
 * - end: it can't ring any more, and whoever sleeps must know
 * - forget: it's over, and there is nothing to say
 * - watch: it rings when the phone comes near the stop
 * - rest: the beacon is enough, or it has rung in the pocket
 */
export type Decision = 'ring' | 'end' | 'forget' | 'watch' | 'rest';

/** What the stop alarm does, in any situation. */
export const decide = (
  alarm: ActiveStopNotification,
  { beacons, isInFront, canRing, answer }: Situation,
): Decision => {
  if (alarm.hasShownNotification) return isInFront ? 'forget' : 'rest';
  const vehicle = beacons.find(({ vehicleNumber }) => vehicleNumber === alarm.vehicleNumber);
  const progress = vehicle && !alarm.forceGeolocation ? progressOf(alarm, vehicle) : 'unknown';
  // Whoever hears the vehicle is in it, even if a position has said otherwise.
  if (progress === 'due') return 'ring';
  if (progress === 'past') return 'end';
  if (!canRing || answer?.isOld) return alarm.hasLeft ? 'forget' : 'end';
  // iOS doesn't allow a long Bluetooth scan in the background.
  const isSurelyAhead = progress === 'ahead' && isInFront;
  const isOver = answer?.fault || (answer?.hasPassed && !isSurelyAhead);
  // Whoever has changed vehicles may still come to the stop.
  if (isOver && !alarm.hasLeft) return 'end';
  return isSurelyAhead && !needsPlace(alarm) ? 'rest' : 'watch';
};
