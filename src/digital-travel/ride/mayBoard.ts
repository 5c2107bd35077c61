import type { RidePassage } from '@/backend/graphqlOperations';
import { isNotServed, timeOf } from '@/signs/departures';

const AHEAD = 10 * 60_000;

/** The vehicle stands at its first stop some minutes before it leaves. */
export const mayBoard = (passages?: RidePassage[] | null, now = Date.now()) => {
  const first = passages?.find(passage => !isNotServed(passage));
  return Date.parse(timeOf('departure', first?.planned) ?? '') < now + AHEAD;
};
