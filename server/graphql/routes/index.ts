import type {
  QueryRouteAutoSuggestionsArgs,
  QueryRouteResultsArgs,
  RouteAutoSuggestion,
  RouteResult,
  SuggestionType,
  Transport,
  WalkingSpeed,
} from '@/backend/graphqlOperations';
import { addDays, calendarDayOf, midnightOf, type PlaceKind, type TravelType } from '../../world';
import type { Context } from '../context';
import { isFirstPage } from '../../world/planner/ranking';
import { momentFrom } from '../moments';
import { refuse } from '../errors';
import { writeRoute } from './route';

const DAYS_AHEAD = 30;
const MOST_ROUTES = 10;
const MOST_TRANSFERS = 5;
const SUGGESTIONS = 12;

const travelTypes: Partial<Record<Transport, TravelType[]>> = {
  BUS: ['bus', 'kelbo'],
  TRAM: ['tram'],
  METRO: ['metro'],
  TRAIN: ['train'],
};
const allTransports = Object.keys(travelTypes) as Transport[];

/** In metres per minute. */
const paces: Record<WalkingSpeed, number> = { SLOW: 42, NORMAL: 75, FAST: 95 };

const kinds: Record<PlaceKind, SuggestionType> = {
  address: 'ADRES',
  stop: 'HALTE',
  station: 'STATION',
  school: 'SCHOOL',
  shop: 'RAVELOSTORE',
  work: 'WERK',
  home: 'HOME',
};

const within = (value: number | null | undefined, otherwise: number, most: number) =>
  Math.min(most, Math.max(0, value ?? otherwise));

export const routeQueries = {
  routeResults(_: unknown, { input }: QueryRouteResultsArgs, { world, records }: Context): RouteResult[] {
    const moment = momentFrom(input.timestamp, records.now);
    const lastDay = addDays(calendarDayOf(records.now), DAYS_AHEAD);
    if (moment >= midnightOf(addDays(lastDay, 1))) {
      throw refuse('Nobody knows the timetable of that day yet.', {
        code: 'ROUTEPLANNER_DATE_TOO_FAR_IN_FUTURE',
        meta: { maxDate: new Date(midnightOf(lastDay)).toISOString() },
      });
    }
    const transports = input.transports ?? allTransports;
    const question = {
      from: input.departure,
      to: input.arrival,
      moment,
      isArrival: input.timestampChoice === 'ARRIVAL',
      count: within(input.alternatives, 5, MOST_ROUTES),
      travelTypes: transports.flatMap(transport => travelTypes[transport] ?? []),
      ownBicycle: transports.includes('BIKE'),
      hired: transports.includes('SHARED_BIKE_SCOOTER'),
      maxTransfers: within(input.transfers, MOST_TRANSFERS, MOST_TRANSFERS),
      maxWalk: within(input.maxWalkDistance, 2000, 5000),
      pace: paces[input.walkingSpeed ?? 'NORMAL'],
    };
    const found = world.itineraries(question);
    // Further pages may go back into the past, but nobody can arrive in time by what has left.
    const isToCome = question.isArrival && isFirstPage(question.count) && moment >= records.now;
    const left = isToCome ? found.filter(({ start }) => start >= records.now) : found;
    const isTooLate = isToCome && !left.length;
    const list = isTooLate ? world.itineraries({ ...question, isArrival: false, moment: records.now }) : left;
    return list.map(itinerary => writeRoute(itinerary, world, records));
  },

  routeAutoSuggestions(
    _: unknown,
    { input }: QueryRouteAutoSuggestionsArgs,
    { world, records }: Context,
  ): RouteAutoSuggestion[] {
    return world
      .places(input.query, input.coordinate ?? undefined)
      .slice(0, SUGGESTIONS)
      .map(({ id, kind, name, town, coordinate }) => ({
        id,
        name: records.nameOf(name),
        address: `${records.nameOf(name)}, ${town.postalCode} ${records.nameOf(town.name)}`,
        type: kinds[kind],
        coordinate,
      }));
  },
};
