import type { ActiveStopNotification } from '@/notifications/stopAlarm';

/** "due" from the stop before the traveller's own up to that one itself. */
export type Progress = 'ahead' | 'due' | 'past' | 'unknown';

/** How near a vehicle is to the stop of the alarm. A beacon may fall silent just where it matters, and be heard late. */
export const progressOf = (
  { pearlcord, stop, visitNr }: ActiveStopNotification,
  visibleStop: number,
): Progress => {
  const current = pearlcord.findIndex(({ stopId }) => stopId === String(visibleStop));
  const target = pearlcord.findIndex(call => call.stopId === stop.id && call.visitNr === visitNr);
  if (current < 0 || target < 0) return 'unknown';
  if (current < target - 1) return 'ahead';
  return current <= target ? 'due' : 'past';
};
