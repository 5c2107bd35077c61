import type {
  RouteResult,
  RouteResultsQueryVariables,
  Transport,
  WalkingSpeed,
} from '@/backend/graphqlOperations';
import { translateRouteTransport } from '@/signs/vehicleTypeTranslation';
import { randomUUID } from '@/utils/uuid';
import { HERE, toPlace } from '@/signs/places';
import { ALL_POSSIBLE_ROUTE_TRANSPORTS } from '../routeplannerConstants';
import type {
  Position,
  RecentRoute,
  RouteplannerInputState,
  RouteplannerLocationItemData,
  RouteSearchParams,
} from '../types';

/** The coordinates of departure and arrival. */
export interface Ends {
  departure: Position;
  arrival: Position;
}

const speeds: Partial<Record<string, WalkingSpeed>> = { slow: 'SLOW', normal: 'NORMAL', fast: 'FAST' };

export const getRouteSearchVariables = (
  { departure, arrival }: Ends,
  params: RouteSearchParams,
  alternatives: number,
  language: string,
): RouteResultsQueryVariables => ({
  input: {
    alternatives,
    departure: { lt: departure.latitude, ln: departure.longitude },
    arrival: { lt: arrival.latitude, ln: arrival.longitude },
    language,
    maxWalkDistance: params.maxWalkDistance,
    timestamp: params.timestamp.toISOString(),
    timestampChoice: params.timestampChoice,
    transports: params.transports,
    transfers: params.transfers,
    walkingSpeed: speeds[params.walkingSpeed],
  },
});

/** For example "Bus, tram", always in the same order. */
export const getTransportTypesAsString = (transports: Transport[]): string => {
  const names = ALL_POSSIBLE_ROUTE_TRANSPORTS.filter(transport => transports.includes(transport));
  const text = names.map(translateRouteTransport).join(', ');
  return text.charAt(0).toUpperCase() + text.slice(1);
};

export const areSamePlace = ({ departure, arrival }: Ends) =>
  departure.latitude === arrival.latitude && departure.longitude === arrival.longitude;

/** The departure of the same route can change by minutes, with a first vehicle that is early. */
const isSameRoute = (one: RouteResult, other: RouteResult) =>
  one.arrivalTimestamp === other.arrivalTimestamp &&
  (one.departureTimestamp === other.departureTimestamp || one.id === other.id);

/** The routes of a further page that aren't listed yet. */
export const newRoutes = (list: RouteResult[], page: RouteResult[]): RouteResult[] =>
  page.filter(route => !list.some(known => isSameRoute(known, route)));

const recentEnd = (
  id: string,
  { isCurrentLocation, textValue = '', routeplannerLocationItemData }: RouteplannerInputState,
  position: Position,
): RouteplannerLocationItemData => ({
  id,
  isCurrentLocation,
  title: isCurrentLocation ? 'current_location' : textValue,
  location: isCurrentLocation ? toPlace(HERE) : position,
  type: isCurrentLocation ? undefined : routeplannerLocationItemData?.type,
});

/** The entry for the list of recent routes. */
export const recentRouteOf = (
  { id }: RouteResult,
  fields: { departure: RouteplannerInputState; arrival: RouteplannerInputState },
  ends: Ends,
  {
    transports,
    timestamp,
    timestampChoice,
    timestampVisualisation,
    maxWalkDistance,
    transfers,
  }: RouteSearchParams,
): RecentRoute => ({
  id: randomUUID(),
  departure: recentEnd(`${id}-departure`, fields.departure, ends.departure),
  arrival: recentEnd(`${id}-arrival`, fields.arrival, ends.arrival),
  transports,
  timestamp: timestamp.toISOString(),
  timestampChoice,
  timestampVisualisation,
  maxWalkDistance,
  transfers,
});
