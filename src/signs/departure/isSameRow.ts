import type { StopPassage } from '@/backend/graphqlOperations';
import { isSame } from '@/shared/memoised';
import { getRealtime, minutesBetween } from '../departures';
import type { DepartureProps } from '../DepartureRow';

/** Every answer has a new server time, so the resulting minutes are compared instead. */
const shown = ({ departure, ...props }: DepartureProps) => {
  const { serverTime, ...passage }: StopPassage = departure;
  const wait = getRealtime(departure);
  return { ...props, passage, wait, spokenWait: minutesBetween(serverTime, departure.realtime?.departure) };
};

/** Whether a row would look and sound the same. */
export const isSameRow = (before: DepartureProps, after: DepartureProps) =>
  // The usual case: the parent has rendered again, with the same departures.
  before.departure === after.departure ? isSame(before, after) : isSame(shown(before), shown(after));
