import type { Point } from '../geometry';
import type { LocalName } from '../types';
import type { Footways, Reach, Spot } from './footways';
import { isWhereScootersMayBeLeft, type Hire } from './hire';
import type { HiredLeg, SlowLeg } from './types';

/** A part without a timetable, which can start at any time. */
export interface Stroll {
  kind: (SlowLeg | HiredLeg)['kind'];
  metres: number;
  minutes: number;
  path: Point[];
  pickUp?: LocalName;
  dropOff?: LocalName;
}

/** The connection between a door and the stops. */
export interface Feeder {
  /** To each stop; infinite if it is too far. */
  minutes: number[];
  strollsTo(stop: number): Stroll[];
}

/** In metres per minute. */
const BICYCLE = 250;
const SCOOTER = 320;
/** In metres: the maximum by bicycle to a station; below, from door to door. */
const TO_THE_STATION = 6000;
const TO_THE_DOOR = 15_000;
/** In metres: shorter distances aren't listed as a walk. */
const AT_THE_DOOR = 15;

export const minutesFor = (metres: number, pace: number): number =>
  metres < AT_THE_DOOR ? 0 : Math.ceil(metres / pace);

export const minutesOf = (strolls: Stroll[]): number =>
  strolls.reduce((sum, { minutes }) => sum + minutes, 0);

const turnRound = (strolls: Stroll[]): Stroll[] =>
  strolls.toReversed().map(({ path, pickUp, dropOff, ...rest }) => ({
    ...rest,
    path: path.toReversed(),
    pickUp: dropOff,
    dropOff: pickUp,
  }));

interface WalkOptions {
  maxWalk: number;
  pace: number;
}

/** All connections without public transport, from both doors. */
export const createOwnWays = (
  footways: Footways,
  hire: Hire,
  stops: (Spot | undefined)[],
  { maxWalk, pace }: WalkOptions,
) => {
  const stroll = (kind: Stroll['kind'], reach: Reach, to: Spot, speed: number): Stroll => {
    const metres = reach.metresTo(to);
    return { kind, metres, minutes: minutesFor(metres, speed), path: reach.pathTo(to) };
  };
  const known = new Map<string, Reach>();
  const reachOf = (from: Spot, limit: number): Reach => {
    const key = `${from.node} ${from.point.join()} ${limit}`;
    let reach = known.get(key);
    if (!reach) known.set(key, (reach = footways.reach(from, limit)));
    return reach;
  };
  const isThere = ({ minutes }: Stroll) => minutes > 0;

  const feeder = (kind: 'walk' | 'cycle', reach: Reach, speed: number, fits: (stop: number) => boolean) => ({
    minutes: stops.map((spot, stop) =>
      spot && fits(stop) ? minutesFor(reach.metresTo(spot), speed) : Infinity,
    ),
    strollsTo: (stop: number) => [stroll(kind, reach, stops[stop]!, speed)].filter(isThere),
  });

  const nearest = <Item>(reach: Reach, items: Item[], spotOf: (item: Item) => Spot): Item | undefined => {
    let best: Item | undefined;
    let least = maxWalk;
    for (const item of items) {
      const metres = reach.metresTo(spotOf(item));
      if (metres < least) [least, best] = [metres, item];
    }
    return best;
  };

  const ways = {
    back: ({ minutes, strollsTo }: Feeder): Feeder => ({
      minutes,
      strollsTo: stop => turnRound(strollsTo(stop)),
    }),

    onFoot: (door: Spot, limit: number): Feeder => feeder('walk', reachOf(door, limit), pace, () => true),

    /** One's own bicycle has to be left at a station. */
    byBicycle: (door: Spot, isStation: (stop: number) => boolean): Feeder =>
      feeder('cycle', reachOf(door, TO_THE_STATION), BICYCLE, isStation),

    byHiredBicycle(door: Spot): Feeder | undefined {
      const walk = reachOf(door, maxWalk);
      const first = nearest(walk, hire.stands, ({ spot }) => spot);
      if (!first) return undefined;
      const there = stroll('walk', walk, first.spot, pace);
      const reach = reachOf(first.spot, TO_THE_STATION);
      const minutes = stops.map(() => Infinity);
      for (const { spot, stop } of hire.stands) {
        if (stop !== first.stop) minutes[stop] = there.minutes + minutesFor(reach.metresTo(spot), BICYCLE);
      }
      return {
        minutes,
        strollsTo(stop) {
          const last = hire.stands.find(stand => stand.stop === stop)!;
          const ride = stroll('hired-bicycle', reach, last.spot, BICYCLE);
          return [there, { ...ride, pickUp: first.name, dropOff: last.name }].filter(isThere);
        },
      };
    },

    /** The whole distance. */
    straight(from: Spot, to: Spot, kind: 'walk' | 'cycle'): Stroll[] | undefined {
      const reach = reachOf(from, kind === 'walk' ? maxWalk : TO_THE_DOOR);
      if (reach.metresTo(to) === Infinity) return undefined;
      return [stroll(kind, reach, to, kind === 'walk' ? pace : BICYCLE)].filter(isThere);
    },

    straightByHiredBicycle(from: Spot, to: Spot): Stroll[] | undefined {
      const outset = reachOf(from, maxWalk);
      const ending = reachOf(to, maxWalk);
      const first = nearest(outset, hire.stands, ({ spot }) => spot);
      const last = nearest(ending, hire.stands, ({ spot }) => spot);
      if (!first || !last || first === last) return undefined;
      const reach = reachOf(first.spot, TO_THE_DOOR);
      if (reach.metresTo(last.spot) === Infinity) return undefined;
      return [
        stroll('walk', outset, first.spot, pace),
        {
          ...stroll('hired-bicycle', reach, last.spot, BICYCLE),
          pickUp: first.name,
          dropOff: last.name,
        },
        ...turnRound([stroll('walk', ending, last.spot, pace)]),
      ].filter(isThere);
    },

    straightByScooter(from: Spot, to: Spot, day: string): Stroll[] | undefined {
      if (!isWhereScootersMayBeLeft(to)) return undefined;
      const outset = reachOf(from, maxWalk);
      const scooter = nearest(outset, hire.scooters(day), spot => spot);
      if (!scooter) return undefined;
      const reach = reachOf(scooter, TO_THE_DOOR);
      if (reach.metresTo(to) === Infinity) return undefined;
      return [stroll('walk', outset, scooter, pace), stroll('hired-scooter', reach, to, SCOOTER)].filter(
        isThere,
      );
    },
  };
  return ways;
};

export type OwnWays = ReturnType<typeof createOwnWays>;
