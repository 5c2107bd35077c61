import type { ActiveStopNotification } from '@/notifications/stopAlarm';
import { positionsOf } from './progress';

export type SmallWindow = 'lost' | 'reached' | { numberOfStops: number; nextStopName: string };

/** The content of the picture-in-picture window. Without `visibleStop` the vehicle isn't in range. */
export const smallWindowOf = (alarm: ActiveStopNotification, visibleStop?: number): SmallWindow => {
  const positions = visibleStop === undefined ? undefined : positionsOf(alarm, visibleStop);
  if (!positions) return 'lost';
  const { current, target } = positions;
  if (current >= target) return 'reached';
  return { numberOfStops: target - current, nextStopName: alarm.pearlcord[current + 1]!.name };
};
