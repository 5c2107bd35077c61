import type { Clock } from '../clock';
import type { Network } from '../network/network';
import type { Planning } from '../planning';
import type { Calls } from '../service/calls';
import type { Rides } from '../service/rides';
import type { Vehicles } from '../service/vehicles';
import { addDays, MINUTE, minutesBetween, serviceDayOf } from '../time';
import { connect, type Delays, type Halt, type Hop } from './connect';
import { CHANGE, type Ground } from './ground';
import { rideEnd, startEarlier, timeAt, withRides, type Surroundings } from './legs';
import { minutesFor, type Feeder } from './onOwn';
import { trackOf, type Sense } from './schedule';
import type { Itinerary, Question } from './types';

export interface Sources {
  network: Network;
  planning: Planning;
  rides: Rides;
  vehicles: Vehicles;
  calls: Calls;
  clock: Clock;
}

/** The connections to the first and from the last stop, and further conditions. */
export interface Frame {
  outset: Feeder;
  ending: Feeder;
  maxRides: number;
  ignoresDetours?: boolean;
  transferPenalty?: number;
}

/** In minutes, for a transfer at the same stop. */
const SAME_STOP = 1;

/** Searches the timetable around a moment. Minutes are counted since 1970. */
export const createTimetable = (
  { network, planning, rides, vehicles, calls, clock }: Sources,
  ground: Ground,
  { moment, isArrival, maxWalk, pace, travelTypes }: Question,
) => {
  const { numberOf, neighbours, spots, footways } = ground;
  const today = serviceDayOf(moment);
  const days = isArrival ? [addDays(today, -1), today] : [today, addDays(today, 1)];
  const lines = ground.lines.filter(({ travelType }) => travelTypes.includes(travelType));
  const services = lines.flatMap(line => days.map(day => ({ line, journeys: rides.ofLine(line.id, day) })));
  const minutesToChange = (metres: number) => Math.max(SAME_STOP, minutesFor(metres, pace));
  const changes = neighbours.map((near, stop) => [
    { to: stop, minutes: SAME_STOP },
    ...near
      .filter(({ metres }) => metres <= maxWalk)
      .map(({ to, metres }) => ({ to, minutes: minutesToChange(metres) })),
  ]);
  const reading = (sense: Sense) => ({
    sense,
    changes,
    tracks: services.flatMap(({ line, journeys }) => trackOf(line, journeys, sense, numberOf)),
  });
  const ahead = reading(1);
  const back = reading(-1);

  const stopAt = ({ journey }: Pick<Hop, 'journey'>, index: number) =>
    numberOf(journey.ride.line.stopIds[index]!);
  const metresBetween = (from: number, to: number) => neighbours[from]!.find(near => near.to === to)?.metres;
  const surroundings: Surroundings = {
    placeOf: ({ journey }, index) =>
      network.places.get(planning.stopIdOn(journey.ride.line.stopIds[index]!, journey.day))!,
    courseOf: ({ journey }) => vehicles.courseOf(journey).course,
    change(before, after) {
      const [from, to] = [stopAt(before, before.to), stopAt(after, after.from)];
      const metres = metresBetween(from, to);
      if (metres === undefined) return [];
      const path = footways.reach(spots[from]!, CHANGE).pathTo(spots[to]!);
      return [{ kind: 'walk', metres, minutes: minutesToChange(metres), path }];
    },
  };

  /** In whole minutes, as shown to travellers. */
  const delayAt = ({ journey, index }: Halt, side: 'arrival' | 'departure') => {
    const { planned, realtime } = calls.one(journey, index, clock.now());
    return realtime ? minutesBetween(planned[side], realtime[side]) : 0;
  };
  const isMissed = (from: Halt, to: Halt): boolean => {
    const metres = metresBetween(stopAt(from, from.index), stopAt(to, to.index));
    const minutes = metres === undefined ? 0 : minutesToChange(metres);
    const spare = minutesBetween(timeAt(from), timeAt(to)) - minutes;
    return delayAt(from, 'arrival') - delayAt(to, 'departure') > spare;
  };
  const earliness = (halt: Halt) => Math.max(0, -delayAt(halt, 'departure'));
  const delays: Record<Sense, Delays> = {
    1: {
      isMissed,
      isGone: (halt, minute) => timeAt(halt) / MINUTE - earliness(halt) < minute,
      lateness: halt => Math.max(0, delayAt(halt, 'arrival')),
    },
    [-1]: { isMissed: (from, to) => isMissed(to, from), isGone: () => false, lateness: earliness },
  };
  const firstHalt = ([first]: Hop[]): Halt => ({ journey: first!.journey, index: first!.from });
  /** The minute at which the traveller has to start. */
  const startOf = (hops: Hop[], { outset }: Frame) => {
    const halt = firstHalt(hops);
    return timeAt(halt) / MINUTE - earliness(halt) - outset.minutes[stopAt(halt, halt.index)]!;
  };

  /** The best connection by the timetable; if it can't be made today, the best one with the current delays. */
  const search = (sense: Sense, minute: number, limit: number, frame: Frame) => {
    const { outset, ending, ...rest } = frame;
    const [before, after] = sense > 0 ? [outset, ending] : [ending, outset];
    const request = {
      ...rest,
      time: sense * minute,
      limit: sense * limit,
      before: before.minutes,
      after: after.minutes,
    };
    const timetabled = sense > 0 ? ahead : back;
    const hops = connect(timetabled, request);
    const isBroken = hops?.some(({ journey, from: index }, i) => {
      const last = hops[i - 1];
      if (!last) return startOf(hops, frame) < (sense > 0 ? minute : limit);
      return isMissed({ journey: last.journey, index: last.to }, { journey, index });
    });
    return isBroken ? connect(timetabled, { ...request, delays: delays[sense] }) : hops;
  };
  const write = (hops: Hop[], { outset, ending }: Frame): Itinerary => {
    const [first, last] = [hops[0]!, hops.at(-1)!];
    const ways = [outset.strollsTo(stopAt(first, first.from)), ending.strollsTo(stopAt(last, last.to))];
    return startEarlier(withRides(ways[0]!, hops, ways[1]!, surroundings), earliness(firstHalt(hops)));
  };

  const timetable = {
    /** The earliest arrival for departures from this minute on, with the latest possible departure. */
    from(minute: number, frame: Frame, limit = Infinity): Itinerary | undefined {
      const hops = search(1, minute, limit, frame);
      if (!hops) return undefined;
      const last = hops.at(-1)!;
      const end = rideEnd(last) / MINUTE + frame.ending.minutes[stopAt(last, last.to)]!;
      return write(search(-1, end, minute, { ...frame, maxRides: hops.length }) ?? hops, frame);
    },
    /** The latest departure that arrives by this minute, in the same form as a forward search returns it. */
    until(minute: number, frame: Frame): Itinerary | undefined {
      const hops = search(-1, minute, -Infinity, frame);
      if (!hops) return undefined;
      return timetable.from(startOf(hops, frame), frame, minute) ?? write(hops, frame);
    },
  };
  return timetable;
};
