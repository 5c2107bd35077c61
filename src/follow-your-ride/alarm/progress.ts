import type { Beacon } from '@/beacons/parseBeacon';
import type { ActiveStopNotification } from '@/notifications/stopAlarm';

/** "due" while the alarm's stop is the next one. */
export type Progress = 'ahead' | 'due' | 'past' | 'unknown';

/** The indexes of the vehicle and of the alarm's stop in the ride; undefined if one isn't found. */
export const positionsOf = (
  { pearlcord, stop, visitNr }: ActiveStopNotification,
  visibleStop: number,
): { current: number; target: number } | undefined => {
  const current = pearlcord.findIndex(({ stopId }) => stopId === String(visibleStop));
  const target = pearlcord.findIndex(call => call.stopId === stop.id && call.visitNr === visitNr);
  return current < 0 || target < 0 ? undefined : { current, target };
};

/**
 * How close the vehicle is to the alarm's stop. The beacon may not be received for a while, so the stop may already
 * be passed.
 */
export const progressOf = (
  alarm: ActiveStopNotification,
  { visibleStop, updateState, stopChangePerformed }: Beacon,
): Progress => {
  const positions = positionsOf(alarm, visibleStop);
  if (!positions) return 'unknown';
  const { current, target } = positions;
  const progress = current >= target ? 'past' : current === target - 1 ? 'due' : 'ahead';
  // A frozen beacon sends outdated data: its stop only counts if it has changed since the alarm was set.
  const isCurrent =
    updateState !== 'FROZEN' || (progress !== 'ahead' && stopChangePerformed >= alarm.timestamp);
  return isCurrent ? progress : 'unknown';
};
