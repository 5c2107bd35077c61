import type {
  QueryRouteAutoSuggestionsArgs,
  QueryRouteResultsArgs,
  RouteAutoSuggestion,
  RouteResult,
  SuggestionType,
  Transport,
  WalkingSpeed,
} from '@/backend/graphqlOperations';
import {
  addDays,
  calendarDayOf,
  midnightOf,
  type Itinerary,
  type PlaceKind,
  type Question,
  type TravelType,
} from '../../world';
import { isFirstPage } from '../../world/planner/ranking';
import type { Context } from '../context';
import { momentFrom } from '../moments';
import { refuse } from '../errors';
import { writeRoute } from './route';

const DAYS_AHEAD = 30;
const MAX_ROUTES = 10;
const MAX_TRANSFERS = 5;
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

/** Whoever wants to arrive soon gets no routes that have already left; if all have, those that leave next. */
const findRoutes = (question: Question, { world, records: { now } }: Context): Itinerary[] => {
  const found = world.itineraries(question);
  const { isArrival, count, moment } = question;
  // Further pages may go back into the past.
  if (!isArrival || !isFirstPage(count) || moment < now) return found;
  const upcoming = found.filter(({ start }) => start >= now);
  return upcoming.length ? upcoming : world.itineraries({ ...question, isArrival: false, moment: now });
};

export const routeQueries = {
  routeResults(_: unknown, { input }: QueryRouteResultsArgs, context: Context): RouteResult[] {
    const { world, records } = context;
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
      count: within(input.alternatives, 5, MAX_ROUTES),
      travelTypes: transports.flatMap(transport => travelTypes[transport] ?? []),
      ownBicycle: transports.includes('BIKE'),
      hired: transports.includes('SHARED_BIKE_SCOOTER'),
      maxTransfers: within(input.transfers, MAX_TRANSFERS, MAX_TRANSFERS),
      maxWalk: within(input.maxWalkDistance, 2000, 5000),
      pace: paces[input.walkingSpeed ?? 'NORMAL'],
    };
    return findRoutes(question, context).map(itinerary => writeRoute(itinerary, world, records));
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
