import type { Moment } from '../types';
import { MINUTE } from '../time';
import { PRICE_OF_A_CHANGE } from './connect';
import type { Itinerary, Question } from './types';

/** A minute on foot counts so much more than one in a vehicle. */
const WALKING_IS_TIRING = 0.7;
/** Nobody sets out before midnight for a train in the morning. */
const TIME_UNDER_WAY = 0.3;

/** The less the better; a search back in time wants to leave late. */
export const effortOf = (itinerary: Itinerary, isArrival: boolean): number => {
  const { start, end, legs } = itinerary;
  const walked = legs.filter(({ kind }) => kind === 'walk').reduce((sum, leg) => sum + timeOf(leg), 0);
  const rides = legs.filter(({ kind }) => kind === 'ride').length;
  return (
    (isArrival ? -start : end) +
    timeOf(itinerary) * TIME_UNDER_WAY +
    walked * WALKING_IS_TIRING +
    rides * PRICE_OF_A_CHANGE * MINUTE
  );
};

export const timeOf = ({ start, end }: { start: Moment; end: Moment }) => end - start;

/** A walk is an answer as long as it takes no longer than the slowest ride. */
export const isQuickFor = (list: Itinerary[]) => (walk: Itinerary) =>
  !list.length || list.some(known => timeOf(walk) <= timeOf(known) * 1.3);

/**
 * The app asks for earlier and later journeys by the first and the last of the list. So these two go by the timetable;
 * what begins at any moment, or can't be done because of a detour, stands between them and takes at most two places of
 * five.
 */
export const mix = (list: Itinerary[], others: Itinerary[], { count, isArrival }: Question): Itinerary[] => {
  const quickest = others.toSorted(
    (a, b) => Number(a.isPossible) - Number(b.isPossible) || timeOf(a) - timeOf(b),
  );
  if (!list.length) return quickest.slice(0, count);
  const extra = quickest.slice(0, Math.floor((count - 1) / 2));
  const room = count - extra.length;
  const kept = isArrival ? list.slice(-room) : list.slice(0, room);
  const between = [...kept.slice(1, -1), ...extra].sort((a, b) => a.start - b.start);
  return [...kept.slice(0, 1), ...between, ...kept.slice(1).slice(-1)];
};
