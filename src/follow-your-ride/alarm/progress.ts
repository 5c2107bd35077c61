import type { Beacon } from '@/beacons/parseBeacon';
import type { ActiveStopNotification } from '@/notifications/stopAlarm';

/** "due" from the stop before the traveller's own up to that one itself. */
export type Progress = 'ahead' | 'due' | 'past' | 'unknown';

/** Where on the ride the vehicle and the stop of the alarm are; nothing while one of them isn't found there. */
export const positionsOf = (
  { pearlcord, stop, visitNr }: ActiveStopNotification,
  visibleStop: number,
): { current: number; target: number } | undefined => {
  const current = pearlcord.findIndex(({ stopId }) => stopId === String(visibleStop));
  const target = pearlcord.findIndex(call => call.stopId === stop.id && call.visitNr === visitNr);
  return current < 0 || target < 0 ? undefined : { current, target };
};

/** How near a vehicle is to the stop of the alarm. A beacon may fall silent just where it matters, and be heard late. */
export const progressOf = (
  alarm: ActiveStopNotification,
  { visibleStop, updateState, stopChangePerformed }: Beacon,
): Progress => {
  const positions = positionsOf(alarm, visibleStop);
  if (!positions) return 'unknown';
  const { current, target } = positions;
  const isDue = current === target - 1 || current === target;
  // Frozen, it tells of the past. Only a stop that it has named since the alarm was set is news.
  if (updateState === 'FROZEN') return isDue && stopChangePerformed >= alarm.timestamp ? 'due' : 'unknown';
  if (isDue) return 'due';
  return current < target ? 'ahead' : 'past';
};
