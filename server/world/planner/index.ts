import { toPoint } from '../geometry';
import type { Districts } from '../land/districts';
import type { Land } from '../land/land';
import { calendarDayOf } from '../time';
import type { Moment } from '../types';
import { createGround, type Ground } from './ground';
import { onOwn } from './legs';
import { createOwnWays, minutesOf, type Stroll } from './onOwn';
import { PRICE_OF_A_CHANGE } from './connect';
import { createTimetable, type Frame, type Sources } from './timetabled';
import type { Itinerary, Planner, Question } from './types';

export type { HiredLeg, Itinerary, Leg, Planner, Question, RideLeg, SlowLeg } from './types';

const MINUTE = 60_000;
/** Metres to a stop that nobody minds. */
const SHORT_WALK = 800;
/** A minute on foot counts so much more than one in a vehicle. */
const WALKING_IS_TIRING = 0.7;
/** Nobody sets out before midnight for a train in the morning. */
const TIME_UNDER_WAY = 0.3;
/** How often a search goes on after it found what is no use. */
const SPARE_TRIES = 6;

/** Finds the way from door to door: on foot along the streets, by the timetable, by bicycle. */
export const createPlanner = (land: Land, districts: Districts, sources: Sources): Planner => {
  // Laid out with the first search, so that the town itself stands at once.
  let known: Ground | undefined;

  return {
    itineraries(question) {
      const ground = (known ??= createGround(land, districts, sources.network));
      const { footways, hire, spots, stations } = ground;
      const { moment, isArrival, count, maxTransfers } = question;
      const door = footways.spot(toPoint(question.from));
      const goal = footways.spot(toPoint(question.to));
      if (!door || !goal) return [];
      const ways = createOwnWays(footways, hire, spots, question);
      const timetable = createTimetable(sources, ground, question);
      const minute = isArrival ? Math.floor(moment / MINUTE) : Math.ceil(moment / MINUTE);
      const next = isArrival ? timetable.until : timetable.from;
      const frameWithin = (metres: number): Frame => ({
        outset: ways.onFoot(door, metres),
        ending: ways.back(ways.onFoot(goal, metres)),
        maxRides: maxTransfers + 1,
      });
      const frame = frameWithin(question.maxWalk);
      const frames = question.maxWalk > SHORT_WALK ? [frameWithin(SHORT_WALK), frame] : [frame];
      /** Quick is good, but few like to walk far for it. */
      const nextBest = (time: number) =>
        frames
          .flatMap(one => next(time, one) ?? [])
          .toSorted((a, b) => effortOf(a, isArrival) - effortOf(b, isArrival))[0];

      const walk = ways.straight(door, goal, 'walk');
      const isWorthRiding = ({ start, end }: Itinerary) => !walk || end - start < minutesOf(walk) * MINUTE;
      const list: Itinerary[] = [];
      let time = minute;
      for (let tries = count + SPARE_TRIES; tries > 0 && list.length < count; tries--) {
        const found = nextBest(time);
        if (!found) break;
        const last = list.at(-1);
        const isFurther = !last || (isArrival ? found.start < last.start : found.end > last.end);
        if (isFurther && isWorthRiding(found)) list.push(found);
        time = isArrival ? found.end / MINUTE - 1 : found.start / MINUTE + 1;
      }

      const straight = (strolls: Stroll[] | undefined) =>
        strolls?.length ? [onOwn(strolls, minute * MINUTE, isArrival)] : [];
      const others = [
        ...straight(walk).filter(isQuickFor(list)),
        ...(question.ownBicycle ? straight(ways.straight(door, goal, 'cycle')) : []),
        ...(question.hired ? straight(ways.straightByHiredBicycle(door, goal)) : []),
        ...(question.hired ? straight(ways.straightByScooter(door, goal, calendarDayOf(moment))) : []),
      ];
      const tryWith = (changed: Partial<Frame>, fits: (found: Itinerary) => boolean) => {
        const found = next(minute, { ...frame, ...changed });
        if (found && fits(found)) others.push(found);
      };
      const isQuicker = (found: Itinerary) =>
        isWorthRiding(found) && list.every(known => timeOf(found) < timeOf(known));
      if (question.ownBicycle) tryWith({ outset: ways.byBicycle(door, stop => stations[stop]!) }, isQuicker);
      if (question.hired) {
        const outset = ways.byHiredBicycle(door);
        const ending = ways.byHiredBicycle(goal);
        if (outset) tryWith({ outset, maxRides: maxTransfers }, isQuicker);
        if (ending) tryWith({ ending: ways.back(ending), maxRides: maxTransfers }, isQuicker);
      }
      tryWith({ ignoresDetours: true }, ({ isPossible }) => !isPossible);
      return mix(isArrival ? list.toReversed() : list, others, question);
    },
  };
};

const effortOf = (itinerary: Itinerary, isArrival: boolean): number => {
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

const timeOf = ({ start, end }: { start: Moment; end: Moment }) => end - start;

/** A walk is an answer as long as it takes no longer than the slowest ride. */
const isQuickFor = (list: Itinerary[]) => (walk: Itinerary) =>
  !list.length || list.some(known => timeOf(walk) <= timeOf(known) * 1.3);

/**
 * The app asks for earlier and later journeys by the first and the last of the list. So these two go by the timetable;
 * what begins at any moment, or can't be done because of a detour, stands between them and takes at most two places of
 * five.
 */
const mix = (list: Itinerary[], others: Itinerary[], { count, isArrival }: Question): Itinerary[] => {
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
