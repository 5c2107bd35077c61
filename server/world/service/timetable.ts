import type { PlannedLine } from '../network/network';
import type { Day, TravelType } from '../types';
import { remembered, weekdayOf } from '../time';

/** A ride in the timetable, the same for all days of one type. */
export interface Run {
  line: PlannedLine;
  journey: number;
  /** The index of the vehicle in its line group. */
  vehicle: number;
  /** For each stop, in seconds after midnight, as full minutes; 90000 is 01:00 on the next day. */
  times: number[];
  /** In seconds, between the planned end and the vehicle's next ride. */
  rest: number;
}

export type DayKind = 'weekday' | 'saturday' | 'sunday';

/** Metres per second on short distances, the distance on which a vehicle is twice as fast, and seconds per stop. */
const PACE: Record<TravelType, { cruise: number; stretch: number; halt: number }> = {
  bus: { cruise: 6.2, stretch: 9000, halt: 20 },
  kelbo: { cruise: 7, stretch: 6000, halt: 20 },
  tram: { cruise: 6.4, stretch: 9000, halt: 22 },
  metro: { cruise: 9, stretch: 4000, halt: 25 },
  train: { cruise: 12, stretch: 5000, halt: 50 },
};

const HOLIDAYS = new Set(['01-01', '05-01', '07-21', '08-15', '11-01', '11-11', '12-25']);
const FIRST = 4 * 3600;
const LAST = 25 * 3600;
const TURN = 6 * 60;

export const dayKindOf = remembered((day: Day): DayKind => {
  const weekday = weekdayOf(day);
  if (weekday === 0 || HOLIDAYS.has(day.slice(5))) return 'sunday';
  return weekday === 6 ? 'saturday' : 'weekday';
});

/** All rides of a line group on one type of day, by departure and assigned to vehicles. */
export const planRuns = (lines: PlannedLine[], kind: DayKind): Run[] => {
  const runs = lines
    .flatMap((line, side) => departures(line, kind, side).map((start, i) => createRun(line, start, i)))
    .sort((a, b) => a.times[0]! - b.times[0]!);
  const free: Run[] = [];
  let vehicles = 0;
  for (const run of runs) {
    const index = free.findIndex(
      last => comesBackAs(last) === directionOf(run) && endOf(last) + TURN <= run.times[0]!,
    );
    const last = index < 0 ? undefined : free.splice(index, 1)[0]!;
    if (last) last.rest = run.times[0]! - endOf(last);
    run.vehicle = last?.vehicle ?? vehicles++;
    free.push(run);
  }
  return runs;
};

const endOf = (run: Run) => run.times.at(-1)!;
const directionOf = ({ line }: Run) => line.line.directionCode;

/** The direction in which the vehicle can continue; 0 for none. */
const comesBackAs = (run: Run): number => {
  if (run.line.plan.isLoop) return directionOf(run);
  return run.line.plan.isOneWay ? 0 : 3 - directionOf(run);
};

const createRun = (line: PlannedLine, start: number, index: number): Run => {
  const times = drivingTimes(line).map(seconds => start + Math.round(seconds / 60) * 60);
  return { line, journey: line.line.directionCode * 1000 + index + 1, vehicle: 0, times, rest: 1800 };
};

/** In seconds, from the first stop to each stop. */
const drivingTimes = ({ plan, course: { metres } }: PlannedLine): number[] => {
  const { cruise, stretch, halt } = PACE[plan.travelType];
  let seconds = 0;
  return metres.map((here, i) => {
    const leg = i === 0 ? 0 : here - metres[i - 1]!;
    if (leg > 0) seconds += halt + leg / (cruise * (1 + (2 * leg) / (leg + stretch)));
    return seconds;
  });
};

const departures = (line: PlannedLine, kind: DayKind, side: number): number[] => {
  const { plan } = line;
  if (!plan.every) return [];
  if (plan.isSchoolLine)
    return kind === 'weekday' ? [6.9, 7.2, 7.5].map(hour => Math.round(hour * 60) * 60) : [];
  const length = drivingTimes(line).at(-1)!;
  const starts: number[] = [];
  const offset = side * Math.floor(plan.every / 2) * 60;
  for (let time = FIRST + offset; time + length <= LAST;) {
    starts.push(time);
    time += Math.round(plan.every * thinning(time / 3600, kind)) * 60;
  }
  return starts;
};

const thinning = (hour: number, kind: DayKind): number => {
  const quiet = kind === 'weekday' ? 1 : kind === 'saturday' ? 1.3 : 1.8;
  if (hour < 6 || hour >= 22) return 2.5;
  if (hour >= 19) return Math.max(1.8, quiet);
  return hour < 9.5 || (hour >= 15.5 && hour < 19) ? quiet : Math.max(1.25, quiet);
};
