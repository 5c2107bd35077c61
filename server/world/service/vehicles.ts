import { toCoordinate, toPoint, type Point } from '../geometry';
import { placeOn, reroute, type Course } from '../network/course';
import { fractionOf } from '../random';
import { addDays, serviceDayOf } from '../time';
import type { Detour, Moment, VehiclePosition } from '../types';
import { nextIndexOf } from './calls';
import type { Incidents } from './incidents';
import type { Journey, Rides } from './rides';

/** In milliseconds: how long a vehicle waits at its first stop; before that it is in the depot. */
const READY = 20 * 60_000;
/** In milliseconds: the interval between reports of vehicles with a weak transmitter. */
const SILENCE = 10 * 60_000;
const WEAK = 0.05;

export interface Vehicles {
  journeyOf(vehicleNumber: string, at: Moment): Journey | undefined;
  positionOf(vehicleNumber: string, at: Moment): VehiclePosition | undefined;
  onTheRoad(at: Moment): VehiclePosition[];
  courseOf(journey: Journey): { course: Course; closed: Point[] };
}

export const createVehicles = (rides: Rides, incidents: Incidents): Vehicles => {
  const rerouted = new WeakMap<Detour, Map<string, { course: Course; closed: Point[] }>>();

  const vehicles: Vehicles = {
    journeyOf(vehicleNumber, at) {
      const today = serviceDayOf(at);
      for (const day of [addDays(today, -1), today, addDays(today, 1)]) {
        const current = rides
          .ofVehicle(vehicleNumber, day)
          .find(
            ({ ride, momentOf, progress }) => !ride.isCancelled && momentOf(progress.arrivals.at(-1)!) > at,
          );
        if (current)
          return current.momentOf(current.progress.arrivals[0]!) - at < READY ? current : undefined;
      }
      return undefined;
    },
    positionOf(vehicleNumber, at) {
      const fix = lastSign(vehicleNumber, at, incidents);
      const journey = vehicles.journeyOf(vehicleNumber, fix);
      if (!journey?.ride.isTracked) return undefined;
      const { ride, progress, momentOf } = journey;
      const { arrivals, departures } = progress;
      const stopIds = ride.line.stopIds;
      const { course } = vehicles.courseOf(journey);
      const left = departures.findLastIndex(time => momentOf(time) <= fix);
      const next = nextIndexOf(journey, fix);
      const isStanding = left < 0 || momentOf(arrivals[left + 1]!) <= fix;
      const from = course.metres[Math.max(0, left)]!;
      const part = isStanding
        ? 1
        : (fix - momentOf(departures[left]!)) / (momentOf(arrivals[left + 1]!) - momentOf(departures[left]!));
      const { point, heading } = placeOn(course, from + (course.metres[left + 1]! - from) * pace(part));
      const served = stopIds.slice(0, left + 1).filter(id => !ride.detour?.stopIds.includes(id));
      return {
        vehicleNumber,
        ride,
        coordinate: toCoordinate(point),
        heading,
        lastStopId: served.at(-1),
        currentStopId: isStanding && next === left + 1 ? stopIds[next] : undefined,
        nextStopId: stopIds[next < 0 ? 0 : next],
        timestamp: fix,
      };
    },
    onTheRoad: at =>
      rides
        .vehicles(serviceDayOf(at))
        .map(number => vehicles.positionOf(number, at))
        .filter(position => position !== undefined),
    courseOf({ ride, run }) {
      const { course } = run.line;
      if (!ride.detour) return { course, closed: [] };
      const known = rerouted.get(ride.detour) ?? new Map<string, { course: Course; closed: Point[] }>();
      rerouted.set(ride.detour, known);
      let changed = known.get(ride.line.id);
      if (!changed) {
        const skipped = ride.line.stopIds.findIndex(id => ride.detour!.stopIds.includes(id));
        changed = reroute(course, skipped - 1, skipped + 1, ride.detour.path.map(toPoint));
        known.set(ride.line.id, changed);
      }
      return changed;
    },
  };
  return vehicles;
};

/** Eases the speed at the start and the end. */
const pace = (part: number) => 0.7 * part + 0.3 * part * part * (3 - 2 * part);

const lastSign = (vehicleNumber: string, at: Moment, { silent }: Incidents): Moment => {
  const since = silent.get(vehicleNumber);
  if (since !== undefined) return Math.min(since, at);
  const number = Number(vehicleNumber);
  return fractionOf(number) < WEAK ? at - ((at + number * 97_000) % SILENCE) : at;
};
