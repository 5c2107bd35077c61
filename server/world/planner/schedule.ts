import type { Journey } from '../service/rides';
import type { Line } from '../types';
import { MINUTE } from '../time';

/** 1 searches forwards; -1 searches backwards, with negative minutes and reversed lines. */
export type Sense = 1 | -1;

/** The rides of a line in the search's order, with times in the search's minutes. */
export interface Track {
  stops: number[];
  runs: { journey: Journey; times: number[] }[];
  /** The index in the line's own list of stops. */
  indexOf(place: number): number;
}

/** The rides of a line on one day. Cached for each direction of search, until a ride is changed by `/control`. */
export const trackOf = (
  line: Line,
  journeys: Journey[],
  sense: Sense,
  numberOf: (stopId: string) => number,
): Track[] => {
  const [first] = journeys;
  if (!first) return [];
  let known = tracks[sense].get(first);
  if (!known) tracks[sense].set(first, (known = createTrack(line, journeys, sense, numberOf)));
  return [known];
};

const tracks = { 1: new WeakMap<Journey, Track>(), [-1]: new WeakMap<Journey, Track>() };

const createTrack = (
  { stopIds }: Line,
  journeys: Journey[],
  sense: Sense,
  numberOf: (stopId: string) => number,
): Track => {
  const last = stopIds.length - 1;
  const indexOf = (place: number) => (sense > 0 ? place : last - place);
  const inOrder = <Item>(list: Item[]) => (sense > 0 ? list : list.toReversed());
  return {
    indexOf,
    stops: inOrder(stopIds.map(numberOf)),
    runs: inOrder(journeys)
      .filter(({ ride }) => !ride.isCancelled)
      .map(journey => ({
        journey,
        times: inOrder(journey.run.times).map(time => (sense * journey.momentOf(time)) / MINUTE),
      })),
  };
};

export const isLeftOut = ({ ride: { detour, line } }: Journey, index: number): boolean =>
  detour?.stopIds.includes(line.stopIds[index]!) ?? false;

/** The first ride that calls at a stop at or after a time. */
export const firstRun = ({ runs }: Track, place: number, time: number): number => {
  let low = 0;
  let high = runs.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (runs[middle]!.times[place]! < time) low = middle + 1;
    else high = middle;
  }
  return low;
};
