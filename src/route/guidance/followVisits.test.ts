import type { EarlierVisits } from '@/notifications/geofencingStore';
import { followVisits } from './followVisits';

const RADIUS = 320;
/** At which of the positions, given as distances in metres, the traveller is told to get off. */
const toldAt = (toCome: number, fixes: number[]) => {
  let visits: EarlierVisits | undefined = { toCome };
  return fixes.findIndex(metres => !(visits = followVisits(visits!, metres, RADIUS)));
};

test.each([
  ['the alarm is set at the first call', 0, [0, 100, 900, 300], 3],
  ['the first call has been left already', 0, [900, 300], 1],
  ['the first call is yet to come', 1, [900, 300, 0, 900, 300], 4],
  ['the vehicle stands at the first call', 1, [0, 900, 300], 2],
  ['fixes that waver at the edge are one visit', 0, [300, 330, 310, 350, 300], -1],
])('%s', (_, toCome, fixes, expected) => expect(toldAt(toCome, fixes)).toBe(expected));
