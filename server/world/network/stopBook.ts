import { distance, toCoordinate, type Point } from '../geometry';
import type { Land } from '../land/land';
import type { Random } from '../random';
import type { Accessibility, LocalName, Stop, StopState, Town } from '../types';
import type { LinePlan } from './lineTable';
import { createStopNames } from './stopNames';

/** All stops, so that lines on the same street share them. */
export interface StopBook {
  stops: Stop[];
  places: Map<string, Point>;
  /** The indexes of the nodes at which the line stops. */
  callsAlong(nodes: number[], plan: LinePlan, anchors: number[]): number[];
  platform(node: number, plan: LinePlan, isBack: boolean): Stop;
  add(place: Point, state: StopState): Stop;
}

const SPACING = 590;
const MIN_GAP = 390;
const COUNTRY_SPACING = 1500;

const NORTH_STATION: LocalName = { nl: 'Lindevelde-Noord', fr: 'Lindevelle-Nord' };
const CENTRAL_STATION: LocalName = { nl: 'Lindevelde-Centraal', fr: 'Lindevelle-Central' };

/** On the road to the villages. */
const isCountry = ([, y]: Point) => y < -9000;

export const createStopBook = (land: Land, random: Random, hub: number): StopBook => {
  const { points, links } = land.plane;
  const stops: Stop[] = [];
  const places = new Map<string, Point>();
  const names = createStopNames(random);
  const byNode = new Map<number, Stop>();
  const [x, y] = points[hub]!;
  const square: LocalName = { nl: 'Stadsplein', fr: 'Place de la Ville' };

  const write = (place: Point, name: LocalName, street: LocalName, state: StopState = 'plain'): Stop => {
    const town: Town = isCountry(place) ? townOf(nearestVillage(place)) : land.city;
    const stop: Stop = {
      id: String((isCountry(place) ? 506_000 : 303_000) + 11 * (stops.length + 1)),
      name,
      town,
      street,
      coordinate: toCoordinate(place),
      accessibility: accessibilityOf(random()),
      state,
    };
    stops.push(stop);
    places.set(stop.id, place);
    return stop;
  };
  const townOf = (village: Land['villages'][number]) =>
    land.towns.find(({ name }) => name.fr === village.name.fr)!;
  const nearestVillage = (place: Point) =>
    land.villages.toSorted((a, b) => distance(a.middle, place) - distance(b.middle, place))[0]!;
  const stations = [NORTH_STATION, CENTRAL_STATION];
  const nameAt = (place: Point, isStation = false): LocalName => {
    if (isStation && !isCountry(place)) return stations.shift() ?? names.inTown();
    if (!isCountry(place)) return names.inTown();
    const near = nearestVillage(place);
    return isStation
      ? { nl: `${near.name.nl} Gare`, fr: `${near.name.fr} Gare` }
      : names.inVillage(near.name.fr);
  };

  const platforms = [
    write([x - 7, y + 6], { nl: 'Stadsplein perron A', fr: 'Place de la Ville quai A' }, square),
    write([x + 7, y - 6], { nl: 'Stadsplein perron B', fr: 'Place de la Ville quai B' }, square),
    write([x + 8, y + 5], { nl: 'Stadsplein metro', fr: 'Place de la Ville métro' }, square),
  ] as const;

  const isNearStop = (node: number, gap: number) =>
    node !== hub && [hub, ...byNode.keys()].some(other => distance(points[other]!, points[node]!) < gap);

  return {
    stops,
    places,
    callsAlong(nodes, plan, anchors) {
      const spacing = plan.isExpress ? (plan.travelType === 'train' ? Infinity : 1000) : SPACING;
      const calls: number[] = [];
      let since = Infinity;
      nodes.forEach((node, i) => {
        if (i > 0) since += distance(points[nodes[i - 1]!]!, points[node]!);
        const isEnd = i === 0 || i === nodes.length - 1 || anchors.includes(node);
        const isKnown = node === hub || byNode.has(node);
        const isCountry = points[node]![1] < -4600;
        const isDue = since >= (isCountry ? Math.max(spacing, COUNTRY_SPACING) : spacing);
        const isFree = !isNearStop(node, MIN_GAP) && !(plan.isExpress && isCountry);
        if (
          !(isKnown
            ? isEnd || since >= spacing * 0.6
            : (isEnd && !isNearStop(node, 250)) || (isDue && isFree))
        )
          return;
        calls.push(i);
        since = 0;
        if (!isKnown) {
          const street = links[node]![0]!.way.name;
          byNode.set(node, write(points[node]!, nameAt(points[node]!, plan.travelType === 'train'), street));
        }
      });
      return calls;
    },
    platform(node, plan, isBack) {
      if (node !== hub) return byNode.get(node)!;
      return platforms[plan.travelType === 'metro' ? 2 : isBack ? 1 : 0];
    },
    add: (place, state) => write(place, nameAt(place), square, state),
  };
};

const accessibilityOf = (luck: number): Accessibility[] => {
  if (luck < 0.35) return ['MOTORISCHE_BEPERKING', 'VISUELE_BEPERKING'];
  if (luck < 0.55) return ['MOTORISCHE_BEPERKING'];
  if (luck < 0.75) return ['MOTORISCH_MET_ASSIST'];
  return luck < 0.85 ? ['VISUELE_BEPERKING'] : [];
};
