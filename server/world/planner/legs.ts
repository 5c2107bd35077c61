import { createHash } from 'node:crypto';
import { toCoordinate, type Point } from '../geometry';
import type { Course } from '../network/course';
import type { Moment } from '../types';
import { MINUTE } from '../time';
import type { Halt, Hop } from './connect';
import { isLeftOut } from './schedule';
import { minutesOf, type Stroll } from './onOwn';
import type { Itinerary, Leg, RideLeg } from './types';

/** Assigns times to consecutive walks, from a moment on. */
const pace = (strolls: Stroll[], start: Moment): Leg[] => {
  let now = start;
  return strolls.map(({ minutes, path, ...rest }) => {
    const leg = { ...rest, path: path.map(toCoordinate), start: now, end: now + minutes * MINUTE };
    now = leg.end;
    return leg as Leg;
  });
};

/** The data for drawing a route: positions of stops, and the paths between them. */
export interface Surroundings {
  placeOf(hop: Hop, index: number): Point;
  courseOf(hop: Hop): Course;
  change(from: Hop, to: Hop): Stroll[];
}

export const timeAt = ({ journey, index }: Halt): Moment => journey.momentOf(journey.run.times[index]!);
export const rideStart = ({ journey, from }: Hop): Moment => timeAt({ journey, index: from });
export const rideEnd = ({ journey, to }: Hop): Moment => timeAt({ journey, index: to });

export const withRides = (
  outset: Stroll[],
  hops: Hop[],
  ending: Stroll[],
  surroundings: Surroundings,
): Itinerary => {
  const first = hops[0]!;
  const last = hops.at(-1)!;
  const legs = pace(outset, rideStart(first) - minutesOf(outset) * MINUTE);
  hops.forEach((hop, i) => {
    const before = hops[i - 1];
    if (before) legs.push(...pace(surroundings.change(before, hop), rideEnd(before)));
    legs.push(rideLeg(hop, surroundings));
  });
  legs.push(...pace(ending, rideEnd(last)));
  return itinerary(
    join(legs),
    hops.every(({ journey, from, to }) => !isLeftOut(journey, from) && !isLeftOut(journey, to)),
  );
};

/** For a first vehicle that is early. The id stays the same, so that the app recognises the route. */
export const startEarlier = (itinerary: Itinerary, minutes: number): Itinerary => {
  const first = itinerary.legs.findIndex(({ kind }) => kind === 'ride');
  const legs = itinerary.legs.map((leg, i) => {
    if (i > first) return leg;
    const start = leg.start - minutes * MINUTE;
    return i < first ? { ...leg, start, end: leg.end - minutes * MINUTE } : { ...leg, start };
  });
  return { ...itinerary, start: legs[0]!.start, legs };
};

export const onOwn = (strolls: Stroll[], moment: Moment, isArrival: boolean): Itinerary =>
  itinerary(pace(strolls, isArrival ? moment - minutesOf(strolls) * MINUTE : moment), true);

const rideLeg = (hop: Hop, surroundings: Surroundings): RideLeg => {
  const { journey, from, to } = hop;
  const { path, reached, metres } = surroundings.courseOf(hop);
  const between = path.filter((_, i) => reached[i]! > metres[from]! && reached[i]! < metres[to]!);
  return {
    kind: 'ride',
    ride: journey.ride,
    from,
    to,
    start: rideStart(hop),
    end: rideEnd(hop),
    path: [surroundings.placeOf(hop, from), ...between, surroundings.placeOf(hop, to)].map(toCoordinate),
  };
};

/** A walk ends at the stop's position on that day, which may differ from the usual one. */
const join = (legs: Leg[]): Leg[] =>
  legs.map((leg, i) => {
    if (leg.kind === 'ride') return leg;
    const before = legs[i - 1];
    const after = legs[i + 1];
    const path = [...leg.path];
    if (before?.kind === 'ride') path[0] = before.path.at(-1)!;
    if (after?.kind === 'ride') path[path.length - 1] = after.path[0]!;
    return { ...leg, path };
  });

const itinerary = (legs: Leg[], isPossible: boolean): Itinerary => ({
  id: idOf(legs),
  start: legs[0]!.start,
  end: legs.at(-1)!.end,
  legs,
  isPossible,
});

const idOf = (legs: Leg[]): string => {
  const told = legs.map(leg => [
    leg.kind,
    leg.start,
    leg.end,
    leg.path[0],
    leg.path.at(-1),
    ...(leg.kind === 'ride' ? [leg.ride.id, leg.from, leg.to] : [leg.metres]),
  ]);
  return createHash('sha1').update(JSON.stringify(told)).digest('base64url').slice(0, 20);
};
