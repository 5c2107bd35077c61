import type {
  LineTimetableCell,
  LineTimetableGrid,
  LineTimetableRow,
  QueryLineTimetableGridArgs,
} from '@/backend/graphqlOperations';
import { addDays, midnightOf, serviceDayOf, type Call } from '../world';
import { leavingAt } from '../world/service/board';
import { removedStopIds } from './announcements/lineEvents';
import type { Context } from './context';
import { momentFrom } from './moments';
import { departureText, isServed } from './records';
import { briefDay } from './texts';

/** In milliseconds: a departure that is past by less than this isn't marked as past yet. */
const ON_TIME = 30_000;

/** The rides from a moment on, including those under way; one column per ride. */
export const gridQueries = {
  lineTimetableGrid(
    _: unknown,
    { input }: QueryLineTimetableGridArgs,
    context: Context,
  ): LineTimetableGrid | undefined {
    const { world, records } = context;
    const line = world.line(input.lineId);
    if (!line) return undefined;
    const from = momentFrom(input.date, records.now);
    const hasLeft = (call: Call) => leavingAt(call) < from - ON_TIME;
    const day = serviceDayOf(from);
    const nextDay = addDays(day, 1);
    const midnight = midnightOf(nextDay);
    const rides = world
      .ridesOf(line, day)
      .map(ride => world.callsOf(ride, records.now))
      .filter(calls => !hasLeft(calls.at(-1)!));

    const cellOf = (call: Call): LineTimetableCell => ({
      __typename: 'LinePassage',
      ...records.call(call),
      rideId: call.ride.id,
      departureText: departureText(call),
    });
    const separator: LineTimetableCell = {
      __typename: 'LineTimetableMidnightSeparator',
      label: briefDay(nextDay),
    };
    const isPastMidnight = ({ planned }: Call) => planned.departure >= midnight;
    const calls = rides.flat();
    const passesMidnight = calls.some(isPastMidnight) && !calls.every(isPastMidnight);

    const rowOf = (first: Call, index: number): LineTimetableRow => {
      /** Undefined marks midnight, between two calls. */
      const cells: (Call | undefined)[] = rides.map(ride => ride[index]!);
      if (passesMidnight) {
        const place = cells.findIndex(call => isPastMidnight(call!));
        cells.splice(place < 0 ? cells.length : place, 0, undefined);
      }
      const isSkipped = cells.some(call => call?.statuses.includes('NOT_SERVED'));
      const { stop, badge } = records.calledStop(first);
      return {
        stopId: stop.id,
        stopName: stop.name,
        isServed: !isSkipped || cells.some(call => call && isServed(call)),
        greyedOutPassageIndices: cells.flatMap((call, i) => (call && hasLeft(call) ? [i] : [])),
        badge,
        columns: cells.map(call => (call ? cellOf(call) : separator)),
      };
    };
    const removed = removedStopIds(line, from, context);
    const rows = (rides[0] ?? []).map(rowOf).filter((_, index) => !removed.includes(line.stopIds[index]!));
    return { hasRides: rides.length > 0, rows };
  },
};
