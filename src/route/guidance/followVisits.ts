import type { EarlierVisits } from '@/notifications/geofencingStore';

/** At the edge of an area each wavering fix would else count as a visit of its own. */
const EDGE = 1.25;

/** What is left of the earlier visits when the phone is so many metres away; nothing once the visit that counts begins. */
export const followVisits = (
  visits: EarlierVisits,
  metres: number,
  radius: number,
): EarlierVisits | undefined => {
  const { toCome, isThere } = visits;
  const isThereNow = metres <= (isThere ? radius * EDGE : radius);
  if (isThereNow === isThere) return visits;
  if (!isThereNow) return { toCome, isThere: false };
  if (toCome === 0 && isThere === false) return undefined;
  return { toCome: Math.max(0, toCome - 1), isThere: true };
};
