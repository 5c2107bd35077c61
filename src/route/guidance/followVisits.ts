import type { EarlierVisits } from '@/notifications/geofencingStore';

/**
 * A larger radius for leaving than for arriving: else inaccurate positions at the edge would count as several visits.
 */
const EDGE = 1.25;

/**
 * Updates the remaining earlier visits for the current distance in metres; undefined when the visit to get off at
 * begins, which can't be while it is too early.
 */
export const followVisits = (
  visits: EarlierVisits,
  metres: number,
  radius: number,
  isTooEarly = false,
): EarlierVisits | undefined => {
  const { toCome, isThere } = visits;
  const isThereNow = metres <= (isThere ? radius * EDGE : radius);
  if (isThereNow === isThere) return visits;
  if (!isThereNow) return { toCome, isThere: false };
  if (toCome === 0 && isThere === false && !isTooEarly) return undefined;
  return { toCome: Math.max(0, toCome - 1), isThere: true };
};
