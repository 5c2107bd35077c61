import type { Journey } from '../service/rides';
import { firstRun, isLeftOut, type Sense, type Track } from './schedule';

/** A ride at one of its stops, by index. */
export interface Halt {
  journey: Journey;
  index: number;
}

/** A part of a ride, between two stops by index. */
export interface Hop {
  journey: Journey;
  from: number;
  to: number;
}

export interface Network {
  tracks: Track[];
  sense: Sense;
  /** For each stop, the stops to which one can walk, with the minutes. */
  changes: { to: number; minutes: number }[][];
}

interface ConnectionRequest {
  /** In the search's minutes. */
  time: number;
  /** The latest end. */
  limit: number;
  /** The minutes from the start to each stop, and from each stop to the destination. */
  before: number[];
  after: number[];
  maxRides: number;
  /** Also uses stops that are skipped because of a detour. */
  ignoresDetours?: boolean;
  /** In minutes: how much later a connection with fewer transfers may arrive. */
  transferPenalty?: number;
  delays?: Delays;
}

/** The delays of today's vehicles. */
export interface Delays {
  /** In minutes, as the search has to count them. */
  lateness(halt: Halt): number;
  /** Whether a transfer fails because of a delay; both in the search's order. */
  isMissed(from: Halt, to: Halt): boolean;
  /** Whether the first ride leaves before a minute, because it is early. */
  isGone(halt: Halt, minute: number): boolean;
}

/** The result for each stop after this number of rides. */
interface Round {
  arrived: number[];
  by: (Boarding | undefined)[];
  ready: number[];
  /** The stop from which this one was reached on foot. */
  from: number[];
}

interface Boarding {
  track: Track;
  run: number;
  board: number;
  alight: number;
}

/** The default for `transferPenalty`. */
export const TRANSFER_PENALTY = 4;

/**
 * The fastest connection, found in rounds: round n contains the earliest arrival at each stop with n rides. The
 * result is in travel order, also for a backward search.
 */
export const connect = (
  { tracks, sense, changes }: Network,
  request: ConnectionRequest,
): Hop[] | undefined => {
  const { before, after, maxRides, time, limit, transferPenalty = TRANSFER_PENALTY } = request;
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
      const cost = end + r * transferPenalty;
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
    if (delays) {
      const from = feeder && haltOf(feeder.track, feeder.run, feeder.alight);
      const isMissed = (halt: Halt) =>
        from ? delays.isMissed(from, halt) : delays.isGone(halt, ready[stop]!);
      while (first < run && isMissed(haltOf(track, first, place))) first++;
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
