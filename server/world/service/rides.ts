import type { Network } from '../network/network';
import type { Planning } from '../planning';
import { isDay, timetableMoment } from '../time';
import type { Day, Moment, Ride } from '../types';
import type { Incidents } from './incidents';
import { planDay, type DayPlan, type Visit } from './plans';
import { drive, luckOf, type Progress } from './progress';
import { dayKindOf, type DayKind, type Run } from './timetable';

/** A ride with its future delays, which only the world may know. */
export interface Journey {
  ride: Ride;
  run: Run;
  day: Day;
  progress: Progress;
  /** Converts seconds after midnight. */
  momentOf(seconds: number): Moment;
}

export interface Rides {
  ofLine(lineId: string, day: Day): Journey[];
  ofVehicle(vehicleNumber: string, day: Day): Journey[];
  /** The planned calls at a stop on a service day, in order of time. */
  atStop(stopId: string, day: Day): { visits: Visit[]; journeyOf(visit: Visit): Journey | undefined };
  vehicles(day: Day): string[];
  find(rideId: string): Journey | undefined;
  forget(): void;
}

const DAYS_KEPT = 12;

export const createRides = (
  network: Network,
  planning: Planning,
  incidents: Incidents,
  seed: number,
): Rides => {
  const plans = new Map<DayKind, DayPlan>();
  const days = new Map<Day, (Journey | undefined)[]>();
  let keptFor = planning.today();

  const planOf = (day: Day): DayPlan => {
    const kind = dayKindOf(day);
    let plan = plans.get(kind);
    if (!plan) plans.set(kind, (plan = planDay(network.lines, kind)));
    return plan;
  };
  const journeyAt = (day: Day, place: number): Journey | undefined => {
    const plan = planOf(day);
    const run = plan.runs[place]!;
    if (!planning.runsOn(run.line.line, day)) return undefined;
    if (keptFor !== planning.today()) {
      keptFor = planning.today();
      days.clear();
    }
    let journeys = days.get(day);
    if (!journeys) {
      if (days.size >= DAYS_KEPT) days.delete(days.keys().next().value!);
      days.set(day, (journeys = []));
    }
    return (journeys[place] ??= createJourney(run, plan.vehicleNumbers[place]!, day));
  };
  const createJourney = (run: Run, vehicleNumber: string, day: Day): Journey => {
    const { line, plan } = run.line;
    const date = day.replaceAll('-', '');
    const id = `${line.groupId}_${run.journey}_${date}`;
    const luck = luckOf(seed, Number(date), Number(line.groupId), run.journey);
    const midnight = timetableMoment(day, 0);
    const momentOf = (seconds: number) => midnight + Math.round(seconds) * 1000;
    const shift = incidents.delays.get(id) ?? 0;
    const { arrivals, departures } = drive(run, luck);
    return {
      run,
      day,
      momentOf,
      progress: {
        arrivals: arrivals.map(time => time + shift),
        departures: departures.map(time => time + shift),
      },
      ride: {
        id,
        line,
        day,
        journey: run.journey,
        block: line.number * 100 + run.vehicle + 1,
        vehicleNumber,
        start: momentOf(run.times[0]!),
        end: momentOf(run.times.at(-1)!),
        isCancelled: incidents.cancelled.has(id) || luck(500) < 0.025,
        isTracked: !plan.isUntracked && luck(501) > 0.03,
        detour: planning.detourOf(line, momentOf(run.times[0]!)),
      },
    };
  };
  const journeysAt = (day: Day, places: number[] = []) =>
    places.map(place => journeyAt(day, place)).filter(journey => journey !== undefined);

  return {
    ofLine: (lineId, day) => journeysAt(day, planOf(day).byLine.get(lineId)),
    ofVehicle: (vehicleNumber, day) => journeysAt(day, planOf(day).byVehicle.get(vehicleNumber)),
    atStop: (stopId, day) => ({
      visits: planOf(day).byStop.get(stopId) ?? [],
      journeyOf: ({ run }) => journeyAt(day, run),
    }),
    vehicles: day => [...planOf(day).byVehicle.keys()],
    find(rideId) {
      const [, group, journey, year, month, date] =
        /^(\d{4})_(\d{4})_(20\d\d)(\d\d)(\d\d)$/.exec(rideId) ?? [];
      const day = `${year}-${month}-${date}`;
      if (!group || !isDay(day)) return undefined;
      const { byLine, runs } = planOf(day);
      const place = byLine.get(`${group}${journey![0]}`)?.find(one => runs[one]!.journey === Number(journey));
      return place === undefined ? undefined : journeyAt(day, place);
    },
    forget: () => days.clear(),
  };
};
