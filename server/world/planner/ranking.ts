import type { Moment } from '../types';
import { MINUTE } from '../time';
import { TRANSFER_PENALTY } from './connect';
import type { Itinerary, Question } from './types';

/** The additional weight of minutes on foot. */
const WALKING_IS_TIRING = 0.7;
/** The weight of the total travel time, so that routes don't start much too early. */
const TIME_UNDER_WAY = 0.3;

/** Lower is better. A backward search prefers late departures. */
export const effortOf = (itinerary: Itinerary, isArrival: boolean): number => {
  const { start, end, legs } = itinerary;
  const rides = legs.filter(({ kind }) => kind === 'ride').length;
  return (
    (isArrival ? -start : end) +
    timeOf(itinerary) * TIME_UNDER_WAY +
    walkedIn(itinerary) * WALKING_IS_TIRING +
    rides * TRANSFER_PENALTY * MINUTE
  );
};

export const timeOf = ({ start, end }: { start: Moment; end: Moment }) => end - start;

/** The time on foot. */
export const walkedIn = ({ legs }: Itinerary): number =>
  legs.filter(({ kind }) => kind === 'walk').reduce((sum, leg) => sum + timeOf(leg), 0);

/** Accepts a walk that isn't slower than the slowest ride. */
export const isQuickFor = (list: Itinerary[]) => (walk: Itinerary) =>
  !list.length || list.some(known => timeOf(walk) <= timeOf(known) * 1.3);

/** The earliest arrival, or for a search by arrival the latest departure. The first one if several are equal. */
export const soonestOf = (itineraries: Itinerary[], isArrival: boolean): Itinerary | undefined => {
  const timeFor = ({ start, end }: Itinerary) => (isArrival ? -start : end);
  return itineraries.toSorted((a, b) => timeFor(a) - timeFor(b))[0];
};

const byStart = (a: Itinerary, b: Itinerary) => a.start - b.start;

const goesByTimetable = ({ legs, isPossible }: Itinerary) =>
  isPossible && legs.some(({ kind }) => kind === 'ride');

/** Two of five; further pages, which are shorter, have none. */
const placesForOthers = (count: number): number => Math.floor((count - 1) / 2);

export const isFirstPage = (count: number): boolean => placesForOthers(count) > 0;

/**
 * The app requests earlier and later routes relative to the first and the last one. So these two must depend on the
 * timetable; walks and routes that are impossible because of a detour are placed between them. The route that arrives
 * first (or, for a search by arrival, leaves last) is always included.
 */
export const mix = (
  list: Itinerary[],
  others: Itinerary[],
  soonest: Itinerary | undefined,
  { count, isArrival }: Question,
): Itinerary[] => {
  const quickest = others
    .filter(({ id }) => id !== soonest?.id)
    .sort((a, b) => Number(a.isPossible) - Number(b.isPossible) || timeOf(a) - timeOf(b));
  if (soonest && !list.includes(soonest)) quickest.unshift(soonest);
  if (!list.length) return quickest.slice(0, count);
  const extra = quickest.slice(0, placesForOthers(count));
  const room = count - extra.length;
  const kept = isArrival ? list.slice(-room) : list.slice(0, room);
  const all = [...kept, ...extra].sort(byStart);
  const ends = all.filter(goesByTimetable);
  const [first, last] = [ends[0]!, ends.at(-1)!];
  const between = all.filter(one => one !== first && one !== last);
  return [...new Set([first, ...between, last])];
};
