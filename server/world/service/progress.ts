import { fractionOf } from '../random';
import type { Run } from './timetable';

/** When a ride really arrives and leaves, in seconds after midnight; skipped stops have the times of driving by. */
export interface Progress {
  arrivals: number[];
  departures: number[];
}

const STAND = 60;
/** No vehicle drives a leg in less than this part of its planned time. */
const HURRY = 0.6;

/** What happens to a ride on one day. All delays come from here, so that every screen tells the same story. */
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

/** Seconds behind the timetable once the ride is well under way: most keep to it, some run early, a few very late. */
const driftOf = (kind: number, size: number): number => {
  if (kind < 0.12) return -50 - size * 110;
  if (kind < 0.62) return (size - 0.5) * 30;
  return kind < 0.92 ? 50 + size * 240 : 300 + size * 420;
};

export const luckOf = (...parts: number[]): ((index: number) => number) => {
  const base = Math.floor(fractionOf(...parts) * 0x7fffffff);
  return index => fractionOf(base, index);
};
