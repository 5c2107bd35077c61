import type { RidePassage } from '@/backend/graphqlOperations';
import { isDeparted, isSkipped } from '@/signs/departures';
import { extrapolateDepartures } from '@/signs/extrapolateDepartures';
import { getHighlightedIndex } from './nextStop';

/**
 * Adjusts a ride by the minutes since the server's last answer. A vehicle that reports its next stop itself hasn't left
 * it, nor any later one, even if the answer says so: the vehicle is late, and nobody knows by how much.
 */
export const extrapolateRide = (
  passages: RidePassage[],
  minutes: number,
  isNextStopReported: boolean,
): RidePassage[] => {
  const extrapolated = extrapolateDepartures(passages, minutes);
  const next = isNextStopReported ? getHighlightedIndex(passages) : -1;
  if (next < 0) return extrapolated;
  return extrapolated.map((passage, index) =>
    index >= next && isDeparted(passage) && !isSkipped(passage)
      ? { ...passage, realtimeStatuses: ['NOREALTIME'] }
      : passage,
  );
};
