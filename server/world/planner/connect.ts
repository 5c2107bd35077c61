import type { Journey } from '../service/rides';
import { firstRun, isLeftOut, type Sense, type Track } from './schedule';

/** A ride at one place in its list of stops. */
export interface Halt {
  journey: Journey;
  index: number;
}

/** A stretch of a ride, from one place in its list of stops to another. */
export interface Hop {
  journey: Journey;
  from: number;
  to: number;
}

export interface Network {
  tracks: Track[];
  sense: Sense;
  /** For each stop, where one can be in how many minutes to change. */
  changes: { to: number; minutes: number }[][];
}

interface ConnectionRequest {
  /** In the search's minutes. */
  time: number;
  /** By when it must end. */
  limit: number;
  /** Minutes from where the search begins to each stop, and from each stop to where it ends. */
  before: number[];
  after: number[];
  maxRides: number;
  /** Also uses stops that a detour leaves out. */
  ignoresDetours?: boolean;
  /** Travellers rather arrive so many minutes later than change once more. */
  priceOfAChange?: number;
  delays?: Delays;
}

/** What is known of today's vehicles beyond the timetable. */
export interface Delays {
  /** Minutes by which a search has to count a vehicle later than planned. */
  lateness(halt: Halt): number;
  /** Whether a change fails that the timetable allows for; both in the search's own order. */
  isMissed(from: Halt, to: Halt): boolean;
}

/** What one knows of each stop after so many rides. */
interface Round {
  arrived: number[];
  by: (Boarding | undefined)[];
  ready: number[];
  /** The stop from which one walked here. */
  from: number[];
}

interface Boarding {
  track: Track;
  run: number;
  board: number;
  alight: number;
}

/** Unless a search is told otherwise. */
export const PRICE_OF_A_CHANGE = 4;

/**
 * The quickest chain of rides, found in rounds: after round n, every stop is reached as early as n rides allow. Its
 * hops stand in the order of travel, also after a search back in time.
 */
export const connect = (
  { tracks, sense, changes }: Network,
  request: ConnectionRequest,
): Hop[] | undefined => {
  const { before, after, maxRides, time, limit, priceOfAChange = PRICE_OF_A_CHANGE } = request;
  const count = changes.length;
  const nowhere = () => Array.from<number>({ length: count }).fill(Infinity);
  const earliest = nowhere();
  const rounds: Round[] = [{ arrived: [], by: [], from: [], ready: before.map(minutes => time + minutes) }];
  let best: { cost: number; round: number; stop: number } | undefined;

  for (let r = 1; r <= maxRides; r++) {
    const last = rounds[r - 1]!;
    const round: Round = { arrived: nowhere(), by: [], ready: nowhere(), from: [] };
    rounds.push(round);
    for (const track of tracks) rideAlong(track, last, round, earliest, request);
    for (let stop = 0; stop < count; stop++) {
      const arrived = round.arrived[stop]!;
      if (arrived === Infinity) continue;
      const end = arrived + after[stop]!;
      const cost = end + r * priceOfAChange;
      if (end <= limit && cost < (best?.cost ?? Infinity)) best = { cost, round: r, stop };
      for (const { to, minutes } of changes[stop]!) {
        if (arrived + minutes >= round.ready[to]!) continue;
        round.ready[to] = arrived + minutes;
        round.from[to] = stop;
      }
    }
  }
  return best && traceBack(rounds, best.round, best.stop, sense);
};

const rideAlong = (
  track: Track,
  last: Round,
  { arrived, by }: Round,
  earliest: number[],
  { ignoresDetours, delays }: ConnectionRequest,
): void => {
  const { stops, runs } = track;
  const { ready } = last;
  let run = runs.length;
  let board = 0;
  for (let place = 0; place < stops.length; place++) {
    const stop = stops[place]!;
    const late = run < runs.length && delays ? delays.lateness(haltOf(track, run, place)) : 0;
    const passing = (runs[run]?.times[place] ?? Infinity) + late;
    if (passing < earliest[stop]! && (ignoresDetours || callsAt(track, run, place))) {
      earliest[stop] = arrived[stop] = passing;
      by[stop] = { track, run, board, alight: place };
    }
    if (ready[stop]! > passing || place === stops.length - 1) continue;
    let first = firstRun(track, place, ready[stop]!);
    const feeder = last.by[last.from[stop]!];
    if (delays && feeder) {
      const from = haltOf(feeder.track, feeder.run, feeder.alight);
      while (first < run && delays.isMissed(from, haltOf(track, first, place))) first++;
    }
    if (first < run && (ignoresDetours || callsAt(track, first, place))) [run, board] = [first, place];
  }
};

const haltOf = ({ runs, indexOf }: Track, run: number, place: number): Halt => ({
  journey: runs[run]!.journey,
  index: indexOf(place),
});

const callsAt = ({ runs, indexOf }: Track, run: number, place: number): boolean =>
  !isLeftOut(runs[run]!.journey, indexOf(place));

const traceBack = (rounds: Round[], last: number, end: number, sense: Sense): Hop[] => {
  const hops: Hop[] = [];
  let stop = end;
  for (let r = last; r > 0; r--) {
    const { track, run, board, alight } = rounds[r]!.by[stop]!;
    const [from, to] = [track.indexOf(board), track.indexOf(alight)];
    hops.push({
      journey: track.runs[run]!.journey,
      from: Math.min(from, to),
      to: Math.max(from, to),
    });
    stop = rounds[r - 1]!.from[track.stops[board]!]!;
  }
  return sense > 0 ? hops.toReversed() : hops;
};
