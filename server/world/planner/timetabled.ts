import type { Network } from '../network/network';
import type { Planning } from '../planning';
import type { Rides } from '../service/rides';
import type { Vehicles } from '../service/vehicles';
import { addDays, MINUTE, serviceDayOf } from '../time';
import { connect, type Hop } from './connect';
import { CHANGE, type Ground } from './ground';
import { rideEnd, rideStart, withRides, type Surroundings } from './legs';
import { minutesFor, type Feeder } from './onOwn';
import { trackOf, type Sense } from './schedule';
import type { Itinerary, Question } from './types';

export interface Sources {
  network: Network;
  planning: Planning;
  rides: Rides;
  vehicles: Vehicles;
}

/** How the traveller comes to the first stop and away from the last, and what else holds for the rides between. */
export interface Frame {
  outset: Feeder;
  ending: Feeder;
  maxRides: number;
  ignoresDetours?: boolean;
}

/** Minutes to get from one vehicle into the next at the same stop. */
const SAME_STOP = 1;

/** Searches the timetable around one moment; its minutes are counted since 1970. */
export const createTimetable = (
  { network, planning, rides, vehicles }: Sources,
  ground: Ground,
  { moment, isArrival, maxWalk, pace, travelTypes }: Question,
) => {
  const { numberOf, neighbours, spots, footways } = ground;
  const today = serviceDayOf(moment);
  const days = isArrival ? [addDays(today, -1), today] : [today, addDays(today, 1)];
  const lines = ground.lines.filter(({ travelType }) => travelTypes.includes(travelType));
  const services = lines.flatMap(line => days.map(day => ({ line, journeys: rides.ofLine(line.id, day) })));
  const changes = neighbours.map((near, stop) => [
    { to: stop, minutes: SAME_STOP },
    ...near
      .filter(({ metres }) => metres <= maxWalk)
      .map(({ to, metres }) => ({ to, minutes: Math.max(SAME_STOP, minutesFor(metres, pace)) })),
  ]);
  const reading = (sense: Sense) => ({
    sense,
    changes,
    tracks: services.flatMap(({ line, journeys }) => trackOf(line, journeys, sense, numberOf)),
  });
  const ahead = reading(1);
  const back = reading(-1);

  const stopAt = ({ journey }: Hop, index: number) => numberOf(journey.ride.line.stopIds[index]!);
  const surroundings: Surroundings = {
    placeOf: ({ journey }, index) =>
      network.places.get(planning.stopIdOn(journey.ride.line.stopIds[index]!, journey.day))!,
    courseOf: ({ journey }) => vehicles.courseOf(journey).course,
    change(before, after) {
      const [from, to] = [stopAt(before, before.to), stopAt(after, after.from)];
      const near = neighbours[from]!.find(neighbour => neighbour.to === to);
      if (!near) return [];
      const path = footways.reach(spots[from]!, CHANGE).pathTo(spots[to]!);
      const minutes = Math.max(SAME_STOP, minutesFor(near.metres, pace));
      return [{ kind: 'walk', metres: near.metres, minutes, path }];
    },
  };

  const search = (sense: Sense, minute: number, { outset, ending, ...rest }: Frame) => {
    const [before, after] = sense > 0 ? [outset, ending] : [ending, outset];
    return connect(sense > 0 ? ahead : back, {
      ...rest,
      time: sense * minute,
      before: before.minutes,
      after: after.minutes,
    });
  };
  const write = (hops: Hop[], { outset, ending }: Frame): Itinerary => {
    const [first, last] = [hops[0]!, hops.at(-1)!];
    const ways = [outset.strollsTo(stopAt(first, first.from)), ending.strollsTo(stopAt(last, last.to))];
    return withRides(ways[0]!, hops, ways[1]!, surroundings);
  };

  const timetable = {
    /** The earliest to arrive of those that leave from a minute on; it leaves as late as it can. */
    from(minute: number, frame: Frame): Itinerary | undefined {
      const hops = search(1, minute, frame);
      if (!hops) return undefined;
      const last = hops.at(-1)!;
      const end = rideEnd(last) / MINUTE + frame.ending.minutes[stopAt(last, last.to)]!;
      return write(search(-1, end, { ...frame, maxRides: hops.length }) ?? hops, frame);
    },
    /** The last to leave of those that arrive by a minute, written as a search from its departure finds it. */
    until(minute: number, frame: Frame): Itinerary | undefined {
      const hops = search(-1, minute, frame);
      if (!hops) return undefined;
      const first = hops[0]!;
      const start = rideStart(first) / MINUTE - frame.outset.minutes[stopAt(first, first.from)]!;
      const found = timetable.from(start, frame);
      return found && found.end <= minute * MINUTE ? found : write(hops, frame);
    },
  };
  return timetable;
};
