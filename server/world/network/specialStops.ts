import { distance, type Point } from '../geometry';
import type { Line, Stop } from '../types';
import type { StopBook } from './stopBook';

/** Old stops with their successors. */
export interface Successors {
  since: Map<string, string>;
  /** From tomorrow on. */
  tomorrow: Map<string, string>;
}

/** Adds removed and future stops, and marks some others as new or changed. */
export const addSpecialStops = (book: StopBook, lines: Line[]): Successors => {
  const near = (stop: Stop, east: number, north: number): Point => {
    const [x, y] = book.places.get(stop.id)!;
    return [x + east, y + north];
  };
  const inCity = book.stops.filter(
    stop => stop.town.isCity && distance(book.places.get(stop.id)!, [0, 0]) > 300,
  );
  const busy = inCity.filter(stop => lines.filter(line => line.stopIds.includes(stop.id)).length >= 4);
  const [first, second, third, fourth, fifth] = busy;
  const inCountry = book.stops.find(stop => !stop.town.isCity);
  if (!first || !second || !third || !fourth || !fifth || !inCountry) {
    throw new Error('The land has too few stops');
  }

  book.add(near(first, 120, -90), 'removed');
  book.add([4500, -14000], 'removed-alone');
  const replaced = book.add(near(second, -70, 40), 'redirected');
  third.state = 'redirected-tomorrow';
  const successor = book.add(near(third, 55, 25), 'starts-later');
  // A temporary stop for roadworks that have ended.
  book.add(near(inCountry, 70, 45), 'ended');
  fourth.state = 'new';
  fifth.state = 'changed';
  const [reserved] = lines.find(({ isFlex }) => isFlex)?.stopIds.slice(-3) ?? [];
  const onlyFlexible = book.stops.find(({ id }) => id === reserved);
  if (onlyFlexible) onlyFlexible.state = 'new';
  return {
    since: new Map([[replaced.id, second.id]]),
    tomorrow: new Map([[third.id, successor.id]]),
  };
};
