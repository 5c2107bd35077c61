import type { RidePassage } from '@/backend/graphqlOperations';
import { isNotServed, timeOf } from '@/signs/departures';

const AHEAD = 10 * 60_000;

/** Boarding is possible from a few minutes before the departure at the first stop. */
export const mayBoard = (passages?: RidePassage[] | null, now = Date.now()) => {
  const first = passages?.find(passage => !isNotServed(passage));
  return Date.parse(timeOf('departure', first?.planned) ?? '') < now + AHEAD;
};
