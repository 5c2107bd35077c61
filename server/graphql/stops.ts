import { calendarDayOf } from '../world/time';
import type { Context } from '.';
import { stopPassage, stopRecord } from './records';

interface Input<T> {
  input: T;
}

export const stopResolvers = {
  Query: {
    stop: (_: unknown, { input }: Input<{ stopId: string; timestamp?: string }>, { world }: Context) => {
      const stop = world.stop(input.stopId);
      return (
        stop &&
        stopRecord(world, world.stopOn(stop, input.timestamp && calendarDayOf(Date.parse(input.timestamp))))
      );
    },
    stopTimetable: (_: unknown, { input }: Input<{ stopId: string; date?: string }>, { world }: Context) => {
      const stop = world.stop(input.stopId);
      const from = input.date ? Date.parse(input.date) : world.clock.now();
      return stop && { passages: world.timetableOf(stop, from).map(call => stopPassage(world, call)) };
    },
    nextStopPassages: (_: unknown, { input }: Input<{ stopIds: string[] }>, { world }: Context) =>
      input.stopIds.map(stopId => {
        const stop = world.stop(stopId);
        return {
          stopId,
          passages: stop ? world.nextPassagesOf(stop, 10).map(call => stopPassage(world, call)) : [],
        };
      }),
  },
};
