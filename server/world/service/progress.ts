import { fractionOf } from '../random';
import type { Run } from './timetable';

/** The real times of a ride in seconds after midnight, also for skipped stops. */
export interface Progress {
  arrivals: number[];
  departures: number[];
}

const STAND = 60;
/** The minimum driving time, as a part of the planned one. */
const HURRY = 0.6;

/** Calculates the delays of a ride on one day. All answers use it, so that they are consistent. */
export const drive = ({ times, rest }: Run, luck: (index: number) => number): Progress => {
  const drift = Math.min(driftOf(luck(1), luck(2)), Math.max(0, rest - 2 * STAND));
  const arrivals: number[] = [];
  const departures: number[] = [];
  times.forEach((time, i) => {
    const halt = 9 + luck(3 + i) * 20;
    if (i === 0) {
      arrivals.push(time - STAND);
      departures.push(time + luck(0) * 20);
      return;
    }
    const before = departures[i - 1]!;
    const wanted = time + drift * (1 - Math.exp(-i / 2.5)) + (luck(99 + i) - 0.5) * 24;
    const arrival = Math.max(wanted - halt / 2, before + Math.max(25, (time - times[i - 1]!) * HURRY));
    arrivals.push(arrival);
    departures.push(arrival + halt);
  });
  return { arrivals, departures };
};

/** In seconds. Most rides are on time, some are early, a few very late. */
const driftOf = (kind: number, size: number): number => {
  if (kind < 0.12) return -50 - size * 110;
  if (kind < 0.62) return (size - 0.5) * 30;
  return kind < 0.92 ? 50 + size * 240 : 300 + size * 420;
};

export const luckOf = (...parts: number[]): ((index: number) => number) => {
  const base = Math.floor(fractionOf(...parts) * 0x7fffffff);
  return index => fractionOf(base, index);
};
