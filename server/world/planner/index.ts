import { toPoint } from '../geometry';
import type { Districts } from '../land/districts';
import type { Land } from '../land/land';
import { calendarDayOf, MINUTE } from '../time';
import type { Spot } from './footways';
import { createGround, type Ground } from './ground';
import { onOwn } from './legs';
import { createOwnWays, minutesOf, type OwnWays, type Stroll } from './onOwn';
import { effortOf, isFirstPage, isQuickFor, mix, soonestOf, timeOf, walkedIn } from './ranking';
import { createTimetable, type Frame, type Sources } from './timetabled';
import type { Itinerary, Planner, Question } from './types';

export type { HiredLeg, Itinerary, Leg, Planner, Question, RideLeg, SlowLeg } from './types';

/** In metres. */
const SHORT_WALK = 800;
/** How many useless results a search may find before it ends. */
const SPARE_TRIES = 6;
/** For further pages: in the evening, the next ride that is worth it can be an hour later. */
const MORE_SPARE_TRIES = 30;

/** Finds routes from door to door: on foot, by public transport and by bicycle. */
export const createPlanner = (land: Land, districts: Districts, sources: Sources): Planner => {
  // Created with the first search, so that the server starts faster.
  let known: Ground | undefined;
  return {
    itineraries(question) {
      const ground = (known ??= createGround(land, districts, sources.network));
      const { footways, hire, spots } = ground;
      const door = footways.spot(toPoint(question.from));
      const goal = footways.spot(toPoint(question.to));
      if (!door || !goal) return [];
      const ways = createOwnWays(footways, hire, spots, question);
      return plan({
        question,
        door,
        goal,
        ground,
        ways,
        timetable: createTimetable(sources, ground, question),
      });
    },
  };
};

interface Means {
  question: Question;
  door: Spot;
  goal: Spot;
  ground: Ground;
  ways: OwnWays;
  timetable: ReturnType<typeof createTimetable>;
}

const plan = (means: Means): Itinerary[] => {
  const { question, door, goal, ways, timetable } = means;
  const { moment, isArrival, count, maxTransfers, maxWalk } = question;
  const minute = isArrival ? Math.floor(moment / MINUTE) : Math.ceil(moment / MINUTE);
  const next = isArrival ? timetable.until : timetable.from;
  const frameWithin = (metres: number): Frame => ({
    outset: ways.onFoot(door, metres),
    ending: ways.back(ways.onFoot(goal, metres)),
    maxRides: maxTransfers + 1,
  });
  const frame = frameWithin(maxWalk);
  const frames = maxWalk > SHORT_WALK ? [frameWithin(SHORT_WALK), frame] : [frame];
  /** Prefers fast routes, but with short walks. */
  const nextBest = (time: number) =>
    frames
      .flatMap(one => next(time, one) ?? [])
      .toSorted((a, b) => effortOf(a, isArrival) - effortOf(b, isArrival))[0];

  const walk = ways.straight(door, goal, 'walk');
  const isWorthRiding = (found: Itinerary) => {
    if (!walk) return true;
    const lost = timeOf(found) - minutesOf(walk) * MINUTE;
    // Who asks for more has seen the walk, so further pages also contain slower rides that save enough walking.
    return lost < (isFirstPage(count) ? 0 : minutesOf(walk) * MINUTE - walkedIn(found));
  };
  const list: Itinerary[] = [];
  let time = minute;
  const spareTries = isFirstPage(count) ? SPARE_TRIES : MORE_SPARE_TRIES;
  for (let tries = count + spareTries; tries > 0 && list.length < count; tries--) {
    const found = nextBest(time);
    if (!found) break;
    const last = list.at(-1);
    const isFurther = !last || (isArrival ? found.start < last.start : found.end > last.end);
    if (isFurther && isWorthRiding(found)) list.push(found);
    time = isArrival ? found.end / MINUTE - 1 : found.start / MINUTE + 1;
  }

  const inOrder = isArrival ? list.toReversed() : list;
  if (!isFirstPage(count)) return inOrder;

  const isQuicker = (found: Itinerary) =>
    isWorthRiding(found) && list.every(listed => timeOf(found) < timeOf(listed));
  const begin = (strolls?: Stroll[]) => (strolls?.length ? [onOwn(strolls, minute * MINUTE, isArrival)] : []);
  const nextOf = (some: Frame[]) => some.flatMap(one => next(minute, one) ?? []);
  const byVehicle = straightByVehicle(means).flatMap(begin);
  const withBicycles = framesWithBicycles(means, frame);
  const others = [
    ...begin(walk).filter(isQuickFor(list)),
    ...byVehicle,
    ...nextOf(withBicycles).filter(isQuicker),
    ...nextOf([{ ...frame, ignoresDetours: true }]).filter(one => !one.isPossible && isWorthRiding(one)),
  ];
  const withoutPenalty = [frame, ...withBicycles].map(one => ({ ...one, transferPenalty: 0 }));
  const soonest = soonestOf([...list, ...begin(walk), ...byVehicle, ...nextOf(withoutPenalty)], isArrival);
  return mix(inOrder, others, soonest, question);
};

/** The whole distance by a private or shared vehicle. */
const straightByVehicle = ({ question, door, goal, ways }: Means): (Stroll[] | undefined)[] => [
  ...(question.ownBicycle ? [ways.straight(door, goal, 'cycle')] : []),
  ...(question.hired
    ? [
        ways.straightByHiredBicycle(door, goal),
        ways.straightByScooter(door, goal, calendarDayOf(question.moment)),
      ]
    : []),
];

/** By bicycle to a station, or by a shared one at either end, which counts as a ride. */
const framesWithBicycles = ({ question, door, goal, ground, ways }: Means, frame: Frame): Frame[] => {
  const { ownBicycle, hired, maxTransfers } = question;
  const first = hired ? ways.byHiredBicycle(door) : undefined;
  const last = hired ? ways.byHiredBicycle(goal) : undefined;
  return [
    ...(ownBicycle ? [{ ...frame, outset: ways.byBicycle(door, stop => ground.stations[stop]!) }] : []),
    ...(first ? [{ ...frame, outset: first, maxRides: maxTransfers }] : []),
    ...(last ? [{ ...frame, ending: ways.back(last), maxRides: maxTransfers }] : []),
  ];
};
