import { distance, toCoordinate, type Point } from '../geometry';
import type { Detour, Line, LocalName, Stop } from '../types';
import type { Network } from './network';
import { createRouter } from './routes';
import { createPlane, type Way } from '../land/plane';

/** Where lines leave their course, whatever the dates. */
export interface Diversion extends Omit<Detour, 'from' | 'to'> {
  /** Days from the present one. */
  fromDay: number;
  toDay: number;
}

const SPAN = 700;
const WORKS = 70;

/** One detour in force that leaves a stop without any service, and one that begins tomorrow. */
export const planDiversions = (network: Network, streets: Way[]): Diversion[] => {
  const titles: LocalName[] = [
    { nl: 'Werken aan de riolering', fr: "Travaux d'égouttage" },
    { nl: 'Jaarmarkt', fr: 'Marché annuel' },
  ];
  return titles.flatMap((title, i) => {
    const stop = quietStops(network)[i * 2];
    return stop ? [divert(network, streets, stop, title, i)] : [];
  });
};

/** Stops in the middle of a few lines. */
const quietStops = ({ stops, lines }: Network): Stop[] =>
  stops.filter(({ id, state, town }) => {
    const calling = lines.filter(({ line, plan }) => line.stopIds.includes(id) && plan.every);
    const isEnd = calling.some(({ line }) =>
      [0, 1, line.stopIds.length - 2, line.stopIds.length - 1].includes(line.stopIds.indexOf(id)),
    );
    return (
      state === 'plain' &&
      town.isCity &&
      calling.length >= 2 &&
      calling.length <= 4 &&
      !isEnd &&
      calling.every(({ line }) => line.travelType === 'bus')
    );
  });

const divert = (network: Network, streets: Way[], stop: Stop, title: LocalName, order: number): Diversion => {
  const lines = network.lines
    .filter(({ line, plan }) => line.stopIds.includes(stop.id) && plan.every)
    .map(({ line }) => line);
  const place = network.places.get(stop.id)!;
  const [from, to] = neighboursOf(stop, lines[0]!).map(id => network.places.get(id)!) as [Point, Point];
  const nearest = network.stops
    .filter(({ id, state }) => id !== stop.id && state === 'plain')
    .sort(
      (a, b) => distance(network.places.get(a.id)!, place) - distance(network.places.get(b.id)!, place),
    )[0]!;
  return {
    id: `detour-${order + 1}`,
    title,
    lineIds: lines.map(({ id }) => id),
    stopIds: [stop.id],
    replacementStopIds: [nearest.id],
    path: walkRound(streets, place, from, to).map(toCoordinate),
    fromDay: order === 0 ? -3 : 1,
    toDay: order === 0 ? 12 : 3,
  };
};

const neighboursOf = ({ id }: Stop, { stopIds }: Line): string[] => {
  const index = stopIds.indexOf(id);
  return [stopIds[index - 1]!, stopIds[index + 1]!];
};

/** A way through the small streets that keeps clear of the works. */
const walkRound = (streets: Way[], works: Point, from: Point, to: Point): Point[] => {
  const near = streets
    .filter(({ kind }) => kind !== 'rail' && kind !== 'limit' && kind !== 'path')
    .flatMap((way): Way[] => {
      const path = way.path.filter(point => distance(point, works) < SPAN + 250);
      return path.length > 1 ? [{ ...way, path }] : [];
    });
  const plane = createPlane(near, 0);
  const router = createRouter(plane);
  const closed = new Set(plane.points.flatMap((point, i) => (distance(point, works) < WORKS ? [i] : [])));
  return router.route(router.nearest(from), router.nearest(to), closed).map(node => plane.points[node]!);
};
