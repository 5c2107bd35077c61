import type { StopPassage } from '@/backend/graphqlOperations';
import { isSame } from '@/shared/memoised';
import { getRealtime, minutesBetween } from '../departures';
import type { DepartureProps } from '../DepartureRow';

/** The server's clock moves with every answer, but a row shows no more of it than the minutes to go. */
const shown = ({ departure, ...props }: DepartureProps) => {
  const { serverTime, ...passage }: StopPassage = departure;
  const wait = getRealtime(departure);
  return { ...props, passage, wait, spokenWait: minutesBetween(serverTime, departure.realtime?.departure) };
};

/** Lets a row be drawn again only when it would look or sound different. */
export const isSameRow = (before: DepartureProps, after: DepartureProps) =>
  // Most often the panel around the board has changed, and no answer has come.
  before.departure === after.departure ? isSame(before, after) : isSame(shown(before), shown(after));
