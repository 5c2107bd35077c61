import type { StopPassage } from '@/backend/graphqlOperations';
import { isSame } from '@/shared/memoised';
import { getRealtime, minutesBetween } from '../departures';
import type { DepartureProps } from '../DepartureRow';

/** Every answer has a new server time, but a row shows only the minutes to go that follow from it. */
const shown = ({ departure, ...props }: DepartureProps) => {
  const { serverTime, ...passage }: StopPassage = departure;
  const wait = getRealtime(departure);
  return { ...props, passage, wait, spokenWait: minutesBetween(serverTime, departure.realtime?.departure) };
};

/** Whether a row would look and sound the same as before. */
export const isSameRow = (before: DepartureProps, after: DepartureProps) =>
  // The usual case: only the panel around the board has changed.
  before.departure === after.departure ? isSame(before, after) : isSame(shown(before), shown(after));
