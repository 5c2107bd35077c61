import type { Clock } from './clock';
import type { Diversion } from './network/detours';
import type { Network } from './network/network';
import { addDays, calendarDayOf, midnightOf, startOfServiceDay, writeDay } from './time';
import type { Day, Detour, Line, LineOnDay, Moment, Stop, StopOnDay } from './types';

const STARTS_IN = 14;
const ENDED_AGO = 10;

/** What depends on the date: which lines run, the position of stops, and detours. */
export interface Planning {
  today(): Day;
  runsOn(line: Line, day: Day): boolean;
  /** The stop that is served on this day instead of the one in the line's list. */
  stopIdOn(stopId: string, day: Day): string;
  /**
   * The reverse: the stop in the lines' lists for which this one is served on this day; undefined if there is none.
   */
  listedIdOn(stopId: string, day: Day): string | undefined;
  stopOn(stop: Stop, day: Day): StopOnDay;
  lineOn(line: Line, day: Day): LineOnDay;
  detours(): Detour[];
  detourOf(line: Line, moment: Moment): Detour | undefined;
}

export const createPlanning = (network: Network, diversions: Diversion[], clock: Clock): Planning => {
  const { since, tomorrow } = network.successors;
  const predecessors = new Map([...tomorrow].map(([old, successor]) => [successor, old]));
  let day = '';
  let dawn = 0;
  let dusk = 0;
  /** Cached until midnight, since every call needs it. */
  const today = () => {
    const now = clock.now();
    if (now < dawn || now >= dusk) {
      day = calendarDayOf(now);
      dawn = midnightOf(day);
      dusk = midnightOf(addDays(day, 1));
    }
    return day;
  };

  let detours: Detour[] = [];
  let detoursOf = '';

  const endOf = ({ state }: Stop | Line) =>
    state === 'ended' ? startOfServiceDay(addDays(today(), -ENDED_AGO)) : undefined;

  const planning: Planning = {
    today,
    runsOn({ state }, day) {
      if (state === 'removed' || state === 'removed-alone') return false;
      if (state === 'starts-later') return day >= addDays(today(), STARTS_IN);
      return state !== 'ended' || day <= addDays(today(), -ENDED_AGO);
    },
    stopIdOn: (stopId, day) => (day > today() ? (tomorrow.get(stopId) ?? stopId) : stopId),
    listedIdOn(stopId, day) {
      const listed = predecessors.get(stopId);
      if (day > today()) return listed ?? (tomorrow.has(stopId) ? undefined : stopId);
      return listed ? undefined : stopId;
    },
    stopOn(stop, day) {
      const listedId = planning.listedIdOn(stop.id, day);
      const lines = network.lines
        .map(({ line }) => line)
        .filter(line => listedId && line.stopIds.includes(listedId) && planning.runsOn(line, day));
      const noon = midnightOf(day) + 43_200_000;
      const isRemoved = stop.state === 'removed' || stop.state === 'removed-alone';
      return {
        stop,
        date: writeDay(day),
        lines,
        redirectId: since.get(stop.id) ?? (listedId ? undefined : tomorrow.get(stop.id)),
        isRemoved,
        isServed:
          !isRemoved &&
          (!lines.length || lines.some(line => !planning.detourOf(line, noon)?.stopIds.includes(stop.id))),
        isNew: stop.state === 'new' || stop.state === 'starts-later',
        isChanged: stop.state === 'changed',
        isFlexOnly: lines.length > 0 && lines.every(({ isFlex }) => isFlex),
        isKelboOnly:
          lines.length > 0 && lines.every(({ travelType, isFlex }) => travelType === 'kelbo' && !isFlex),
        isTemporary: stop.state === 'ended',
        nextInPlanning: stop.state === 'starts-later' ? startOfServiceDay(addDays(today(), 1)) : undefined,
        lastInPlanning: endOf(stop),
      };
    },
    lineOn(line, day) {
      return {
        line,
        date: writeDay(day),
        isRemoved: line.state === 'removed' || line.state === 'removed-alone',
        isNew: line.state === 'new' || line.state === 'starts-later',
        isChanged: line.state === 'changed',
        nextInPlanning:
          line.state === 'starts-later' ? startOfServiceDay(addDays(today(), STARTS_IN)) : undefined,
        lastInPlanning: endOf(line),
      };
    },
    detours() {
      const day = today();
      if (detoursOf === day) return detours;
      detoursOf = day;
      return (detours = diversions.map(({ fromDay, toDay, ...detour }) => ({
        ...detour,
        from: startOfServiceDay(addDays(day, fromDay)),
        to: startOfServiceDay(addDays(day, toDay)),
      })));
    },
    detourOf: ({ id }, moment) =>
      planning
        .detours()
        .find(({ lineIds, from, to }) => lineIds.includes(id) && from <= moment && moment < to),
  };
  return planning;
};
