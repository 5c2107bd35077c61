import type {
  NearbyStopsInput,
  NextStopPassages,
  QueryNearbyStopsArgs,
  QueryNearbyStopsWithPassagesArgs,
  QueryNextStopPassagesArgs,
  QueryStopArgs,
  QueryStopTimetableArgs,
  Stop as StopRecord,
  StopPassage,
  StopWithPassages,
} from '@/backend/graphqlOperations';
import { calendarDayOf, type NearbyStop } from '../world';
import type { Context } from './context';
import { momentFrom } from './moments';
import { departureText } from './records';
import { refuse } from './errors';

/** The number of departures on a stop card. */
const SHOWN_ON_CARD = 3;

/** In metres: closer stops count as the same place. */
const SAME_PLACE = 100;
const MAX_STOPS = 200;
/** In milliseconds. If a phone's clock is ahead by less, its time counts as "now". */
const CLOCK_ERROR = 5 * 60_000;

const nearby = ({ lt, ln, radius, fetchClosestStopGroup }: NearbyStopsInput, { world }: Context) => {
  const found = world.nearestStops({ lt, ln }, radius).slice(0, MAX_STOPS);
  const reach = (found[0]?.distance ?? 0) + SAME_PLACE;
  return fetchClosestStopGroup ? found.filter(({ distance }) => distance <= reach) : found;
};

const nearbyRecord = (
  { stop, distance }: NearbyStop,
  date: string | null | undefined,
  { records }: Context,
) => ({
  ...records.stop(stop, calendarDayOf(momentFrom(date, records.now))),
  distance,
});

export const cardPassages = (stopId: string, { world, records }: Context): StopPassage[] => {
  const stop = world.stop(stopId);
  const calls = stop ? world.nextPassagesOf(stop, SHOWN_ON_CARD, records.now) : [];
  return calls.map(call => ({ ...records.stopPassage(call), departureText: departureText(call) }));
};

export const stopQueries = {
  stop(_: unknown, { input }: QueryStopArgs, { world, records }: Context): StopRecord | undefined {
    const stop = world.stop(input.stopId);
    return stop && records.stop(stop, calendarDayOf(momentFrom(input.timestamp, records.now)));
  },

  stopTimetable(_: unknown, { input }: QueryStopTimetableArgs, { world, records }: Context) {
    const stop = world.stop(input.stopId);
    const asked = momentFrom(input.date, records.now);
    const from = asked < records.now + CLOCK_ERROR ? Math.min(asked, records.now) : asked;
    return stop && { passages: world.timetableOf(stop, from).map(records.stopPassage) };
  },

  nextStopPassages(_: unknown, { input }: QueryNextStopPassagesArgs, context: Context): NextStopPassages[] {
    const stopIds = [...new Set(input.stopIds)];
    if (stopIds.length > MAX_STOPS) {
      throw refuse(`Ask for ${MAX_STOPS} stops at most.`, { code: 'BAD_USER_INPUT' });
    }
    return stopIds.map(stopId => ({ stopId, passages: cardPassages(stopId, context) }));
  },

  nearbyStops: (_: unknown, { input }: QueryNearbyStopsArgs, context: Context): StopRecord[] =>
    nearby(input, context).map(found => nearbyRecord(found, input.date, context)),

  nearbyStopsWithPassages: (
    _: unknown,
    { input }: QueryNearbyStopsWithPassagesArgs,
    context: Context,
  ): StopWithPassages[] =>
    nearby(input, context)
      .map(found => ({
        stop: nearbyRecord(found, input.date, context),
        passages: cardPassages(found.stop.id, context),
      }))
      .filter(({ stop }) => !stop.isRemoved && !stop.redirectId),
};
