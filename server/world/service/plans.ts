import type { PlannedLine } from '../network/network';
import { planRuns, type DayKind, type Run } from './timetable';

export interface Visit {
  run: number;
  index: number;
  time: number;
}

/** The timetable for one type of day, with indexes. Rides are referred to by their index in `runs`. */
export interface DayPlan {
  runs: Run[];
  vehicleNumbers: string[];
  byLine: Map<string, number[]>;
  byVehicle: Map<string, number[]>;
  /** In order of time. */
  byStop: Map<string, Visit[]>;
}

const FLEET_START = 2101;
const FLEET_SIZE = 30;
/** The numbers of trams have a leading zero. */
const numberOf = (line: PlannedLine, place: number) =>
  line.line.travelType === 'tram' ? `01${place}` : String(place);

export const planDay = (lines: PlannedLine[], kind: DayKind): DayPlan => {
  const plan: DayPlan = {
    runs: [],
    vehicleNumbers: [],
    byLine: new Map(),
    byVehicle: new Map(),
    byStop: new Map(),
  };
  const groups = [...new Set(lines.map(({ line }) => line.groupId))];
  groups.forEach((groupId, fleet) => {
    for (const run of planRuns(
      lines.filter(({ line }) => line.groupId === groupId),
      kind,
    )) {
      const number = numberOf(run.line, FLEET_START + fleet * FLEET_SIZE + run.vehicle);
      const place = plan.runs.push(run) - 1;
      plan.vehicleNumbers.push(number);
      append(plan.byLine, run.line.line.id, place);
      append(plan.byVehicle, number, place);
      run.line.line.stopIds.forEach((stopId, index) =>
        append(plan.byStop, stopId, { run: place, index, time: run.times[index]! }),
      );
    }
  });
  for (const visits of plan.byStop.values()) visits.sort((a, b) => a.time - b.time);
  return plan;
};

const append = <K, V>(map: Map<K, V[]>, key: K, value: V): void => {
  const list = map.get(key);
  if (list) list.push(value);
  else map.set(key, [value]);
};
