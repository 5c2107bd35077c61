import type { Planning } from '../planning';
import type { Call, CallTimes, Moment, RealtimeStatus, Ride, Stop } from '../types';
import type { Journey } from './rides';

/** In milliseconds before the departure: when live data begins. */
const HORIZON = 60 * 60_000;
const ARRIVING = 45_000;
/** In milliseconds before the departure: from then on its time is certain. */
const READY = 120_000;
const HALF_MINUTE = 30_000;

export interface Calls {
  of(journey: Journey, at: Moment): Call[];
  one(journey: Journey, index: number, at: Moment): Call;
}

export const createCalls = (planning: Planning, stopOf: (id: string) => Stop): Calls => {
  const one = (journey: Journey, index: number, at: Moment, next = nextIndexOf(journey, at)): Call => {
    const { ride, run } = journey;
    const { stopIds } = ride.line;
    const listedId = stopIds[index]!;
    const stop = stopOf(planning.stopIdOn(listedId, journey.day));
    const time = journey.momentOf(run.times[index]!);
    const planned = { arrival: time, departure: time };
    const isLastStop = index === stopIds.length - 1;
    const isLeftOut = isSkipped(ride, index);
    const isRunning = !ride.isCancelled && !isLeftOut;
    const realtime =
      isRunning && ride.isTracked && at > ride.start - HORIZON ? expect(journey, index, at) : undefined;
    return {
      ride,
      stop,
      index,
      visitNr: stopIds.indexOf(listedId) === index ? 1 : 2,
      isFirstStop: index === 0,
      isLastStop,
      planned,
      realtime,
      statuses: ride.isCancelled
        ? ['CANCELLED']
        : isLeftOut
          ? ['NOT_SERVED']
          : statusesOf(ride.isTracked, planned, realtime, at),
      occupancy: isRunning ? occupancyOf(journey, index) : undefined,
      isHighlighted: isRunning && next === index,
    };
  };
  return {
    one,
    of(journey, at) {
      const next = nextIndexOf(journey, at);
      return journey.ride.line.stopIds.map((_, index) => one(journey, index, at, next));
    },
  };
};

// Created once, since they are called for every departure.
const isSkipped = ({ detour, line }: Ride, index: number) =>
  detour?.stopIds.includes(line.stopIds[index]!) ?? false;

/** The index of the next served call; -1 before the ride and after its end. */
export const nextIndexOf = ({ ride, run, progress, momentOf }: Journey, at: Moment): number => {
  if (ride.isCancelled || at < momentOf(progress.arrivals[0]!)) return -1;
  const { arrivals, departures } = progress;
  const last = run.times.length - 1;
  for (let i = 0; i <= last; i++) {
    if (!isSkipped(ride, i) && momentOf(i === last ? arrivals[i]! : departures[i]!) > at) return i;
  }
  return -1;
};

/**
 * The expected times, as predicted at this moment. Past times are exact; future ones vary by some seconds, and before
 * the ride a delay only appears gradually. An early departure from the first stop is never predicted.
 */
const expect = (journey: Journey, index: number, at: Moment): CallTimes => {
  const { ride, run, progress, momentOf } = journey;
  const start = Math.min(ride.start, momentOf(progress.departures[0]!));
  const known = Math.min(1, Math.max(0, 1 - (start - READY - at) / HORIZON));
  const arrival = guess(journey, index, progress.arrivals[index]!, known, at);
  // At the last stop the departure doesn't matter.
  if (index === run.times.length - 1) return { arrival, departure: arrival };
  return { arrival, departure: guess(journey, index, progress.departures[index]!, known, at) };
};

const guess = ({ ride, run, momentOf }: Journey, index: number, real: number, known: number, at: Moment) => {
  const planned = run.times[index]!;
  const moment = momentOf(planned + (real - planned) * known);
  const ahead = Math.max(0, moment - at) / 1000;
  const sway = Math.max(Math.sin(at / 97_000 + ride.journey), index === 0 ? 0 : -1);
  return moment + Math.round(sway * 50 * (ahead / (ahead + 600))) * 1000;
};

const statusesOf = (isTracked: boolean, planned: CallTimes, realtime: CallTimes | undefined, at: Moment) => {
  const statuses: RealtimeStatus[] = [realtime ? 'REALTIME' : isTracked ? 'NOREALTIME' : 'NO_LIVE_TRACKING'];
  const { arrival, departure } = realtime ?? planned;
  if (departure <= at) statuses.push('DEPARTED');
  if (!realtime) return statuses;
  const late = departure - planned.departure;
  statuses.push(late > HALF_MINUTE ? 'LATE' : late < -HALF_MINUTE ? 'EARLY' : 'ON_TIME');
  if (departure <= at) return statuses;
  if (arrival <= at) statuses.push('ATSTOP');
  else if (arrival - at <= ARRIVING) statuses.push('ARRIVING_AT_STOP');
  if (departure - at < HALF_MINUTE) statuses.push('NOW');
  return statuses;
};

/** Highest in the rush hour and in the middle of a line; unknown for trains, the metro and flexible transport. */
const occupancyOf = ({ ride, run }: Journey, index: number): Call['occupancy'] => {
  if (ride.line.travelType !== 'bus' && ride.line.travelType !== 'tram') return undefined;
  const hour = run.times[0]! / 3600;
  const rush = Math.exp(-((hour - 8) ** 2) / 2) + 0.9 * Math.exp(-((hour - 17) ** 2) / 3);
  const along = Math.sin((Math.PI * (index + 0.5)) / run.times.length);
  const score = along * (0.25 + 0.6 * rush + ((ride.journey * 37) % 100) / 250);
  return { id: `${ride.id}_${index + 1}`, score: Math.round(Math.min(1, score) * 100) / 100 };
};
