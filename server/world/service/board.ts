import type { Planning } from '../planning';
import { addDays, serviceDayOf, startOfServiceDay, timetableMoment } from '../time';
import type { Call, Day, Moment, Stop } from '../types';
import type { Calls } from './calls';
import type { Incidents } from './incidents';
import type { Rides } from './rides';

/** The maximum deviation of a vehicle from its timetable. */
const SLACK = 15 * 60_000;
/** The maximum after a vehicle was moved by `/control`. */
const SLACK_AFTER_MOVE = 120 * 60_000;

/** How long a cancelled departure stays on the board. */
const MISSED = 5 * 60_000;

/** The departures of all stops. */
export interface Board {
  between(stop: Stop, from: Moment, to: Moment, at: Moment): Call[];
  next(stop: Stop, count: number, at: Moment): Call[];
  timetable(stop: Stop, from: Moment, at: Moment): Call[];
}

export const createBoard = (rides: Rides, calls: Calls, planning: Planning, { delays }: Incidents): Board => {
  /** The calls of a service day that are planned in this period. */
  const planned = (stop: Stop, day: Day, from: Moment, to: Moment, at: Moment): Call[] => {
    const listedId = planning.listedIdOn(stop.id, day);
    if (!listedId) return [];
    const { visits, journeyOf } = rides.atStop(listedId, day);
    const midnight = timetableMoment(day, 0);
    const found: Call[] = [];
    for (let i = firstFrom(visits, (from - midnight) / 1000); i < visits.length; i++) {
      const visit = visits[i]!;
      if (midnight + visit.time * 1000 >= to) break;
      const journey = journeyOf(visit);
      if (journey) found.push(calls.one(journey, visit.index, at));
    }
    return found;
  };

  const board: Board = {
    between(stop, from, to, at) {
      const slack = delays.size ? SLACK_AFTER_MOVE : SLACK;
      const first = addDays(serviceDayOf(from), -1);
      const found: Call[] = [];
      for (let day = first; timetableMoment(day, 0) < to + slack; day = addDays(day, 1)) {
        found.push(...planned(stop, day, from - slack, to + slack, at));
      }
      return found.filter(call => leavingAt(call) >= from && leavingAt(call) < to).sort(byTime);
    },
    next(stop, count, at) {
      const found: Call[] = [];
      let from = at;
      for (const hours of [1, 4, 24, 30]) {
        const to = at + hours * 3_600_000;
        found.push(
          ...board
            .between(stop, from, to, at)
            .filter(call => !call.isLastStop && !call.statuses.includes('DEPARTED')),
        );
        if (found.length >= count) break;
        from = to;
      }
      return found.slice(0, count);
    },
    timetable(stop, from, at) {
      const day = serviceDayOf(Math.max(from, at));
      const end = startOfServiceDay(addDays(day, 1));
      const isLater = from > at;
      const start = isLater ? from : at;
      const isForgotten = (call: Call) =>
        !call.statuses.includes('DEPARTED') && leavingAt(call) < start - MISSED;
      const all = board
        .between(stop, startOfServiceDay(day), end, at)
        .filter(call => isLater || !isForgotten(call));
      const isBefore = (call: Call) =>
        leavingAt(call) < start || (!isLater && call.statuses.includes('DEPARTED'));
      return [...all.filter(isBefore).slice(isLater ? -10 : -3), ...all.filter(call => !isBefore(call))];
    },
  };
  return board;
};

/** The expected departure, or at the last stop the arrival. */
export const leavingAt = ({ realtime, planned }: Call): Moment => (realtime ?? planned).departure;

const byTime = (a: Call, b: Call) => leavingAt(a) - leavingAt(b) || (a.ride.id < b.ride.id ? -1 : 1);

const firstFrom = (visits: { time: number }[], time: number): number => {
  let low = 0;
  let high = visits.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (visits[middle]!.time < time) low = middle + 1;
    else high = middle;
  }
  return low;
};
