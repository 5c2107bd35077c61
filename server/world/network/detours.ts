import { distance, toCoordinate, type Point } from '../geometry';
import type { Detour, Line, LocalName, Stop } from '../types';
import type { Network } from './network';
import { createRouter } from './routes';
import { createPlane, type Way } from '../land/plane';

/** A detour without dates. */
export interface Diversion extends Omit<Detour, 'from' | 'to'> {
  /** Relative to today. */
  fromDay: number;
  toDay: number;
}

/** The entity with the lines between the city and the villages. */
const REGION = 5;
const SPAN = 700;
const WORKS = 70;

interface Works {
  title: LocalName;
  stop?: Stop;
  fromDay: number;
  toDay: number;
}

/** Current and future detours; some leave a stop without any service. */
export const planDiversions = (network: Network, streets: Way[]): Diversion[] => {
  const quiet = quietStops(network);
  const changed = network.stops.find(({ state }) => state === 'changed');
  const regional = network.stops.find(stop => {
    const buses = stop.state === 'plain' ? busesAt(stop, network) : [];
    return buses.length > 1 && buses.every(({ entityNumber }) => entityNumber === REGION);
  });
  const works: Works[] = [
    {
      title: { nl: 'Werken aan de riolering', fr: "Travaux d'égouttage", en: 'Sewer works' },
      stop: quiet[0],
      fromDay: -3,
      toDay: 12,
    },
    {
      title: { nl: 'Jaarmarkt', fr: 'Marché annuel', en: 'Annual market' },
      stop: quiet[2],
      fromDay: 1,
      toDay: 3,
    },
    { title: { nl: 'Kermis', fr: 'Kermesse', en: 'Funfair' }, stop: changed, fromDay: -1, toDay: 2 },
    {
      title: { nl: 'Nieuwe waterleiding', fr: "Nouvelle conduite d'eau", en: 'New water main' },
      stop: changed,
      fromDay: 5,
      toDay: 19,
    },
    {
      title: { nl: 'Herstelling van de brug', fr: 'Réparation du pont', en: 'Bridge repairs' },
      stop: regional,
      fromDay: -2,
      toDay: 9,
    },
  ];
  return works.flatMap(({ stop, ...rest }, i) =>
    stop ? [{ ...rest, id: `detour-${i + 1}`, ...divert(network, streets, stop) }] : [],
  );
};

const busesAt = (stop: Stop, { lines }: Network): Line[] =>
  lines
    .filter(
      ({ line, plan }) =>
        line.travelType === 'bus' &&
        line.state !== 'ended' &&
        line.stopIds.includes(stop.id) &&
        plan.every > 0,
    )
    .map(({ line }) => line);

/** Intermediate stops with few lines. */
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

/** Buses skip the stop; other vehicles still serve it. */
const divert = (network: Network, streets: Way[], stop: Stop) => {
  const lines = busesAt(stop, network);
  const place = network.places.get(stop.id)!;
  const [from, to] = neighboursOf(stop, lines[0]!).map(id => network.places.get(id)!) as [Point, Point];
  // Whoever goes there must find the diverted lines on its board.
  const replacements = network.stops
    .filter(({ id, state }) => id !== stop.id && state === 'plain')
    .filter(({ id }) => lines.every(({ stopIds }) => stopIds.includes(id)))
    .sort((a, b) => distance(network.places.get(a.id)!, place) - distance(network.places.get(b.id)!, place));
  return {
    lineIds: lines.map(({ id }) => id),
    stopIds: [stop.id],
    replacementStopIds: replacements.slice(0, 1).map(({ id }) => id),
    path: walkRound(streets, place, from, to).map(toCoordinate),
  };
};

const neighboursOf = ({ id }: Stop, { stopIds }: Line): string[] => {
  const index = stopIds.indexOf(id);
  return [stopIds[index - 1]!, stopIds[index + 1]!];
};

/** A path through small streets that avoids the roadworks. */
const walkRound = (streets: Way[], works: Point, from: Point, to: Point): Point[] => {
  const reach = 250 + Math.max(SPAN, 1.5 * distance(from, works), 1.5 * distance(to, works));
  const near = streets
    .filter(({ kind }) => kind !== 'rail' && kind !== 'limit' && kind !== 'path')
    .flatMap((way): Way[] => {
      const path = way.path.filter(point => distance(point, works) < reach);
      return path.length > 1 ? [{ ...way, path }] : [];
    });
  const plane = createPlane(near, 0);
  const router = createRouter(plane);
  const closed = new Set(plane.points.flatMap((point, i) => (distance(point, works) < WORKS ? [i] : [])));
  return router.route(router.nearest(from), router.nearest(to), closed).map(node => plane.points[node]!);
};
