import { getApolloClient } from '@/backend/apollo';
import {
  RouteResultsDocument,
  type RouteResult,
  type RouteResultsQueryVariables,
} from '@/backend/graphqlOperations';
import { getLocation } from '@/store/location';
import { createLogger } from '@/utils/logger';
import type { Position, RouteplannerInputState } from '../types';
import type { Ends } from './searchRequest';

const logger = createLogger('RouteResults');

/** Without the cache: routes are only used on this screen. */
export const askForRoutes = async (variables: RouteResultsQueryVariables): Promise<RouteResult[]> => {
  const { data } = await getApolloClient().query({
    query: RouteResultsDocument,
    variables,
    fetchPolicy: 'no-cache',
  });
  return (data?.routeResults ?? []) as RouteResult[];
};

/** With this status, the shown results stay. */
const KEEP_AS_IT_IS = 512;

export const isToBeIgnored = (error: unknown): boolean => {
  const { networkError } = error as { networkError?: { statusCode?: number } | null };
  return networkError?.statusCode === KEEP_AS_IT_IS;
};

const positionOf = async ({ isCurrentLocation, value }: RouteplannerInputState): Promise<Position> => {
  if (isCurrentLocation) {
    const { latitude, longitude } = await getLocation();
    return { latitude, longitude };
  }
  if (!value) throw new Error('The field holds no place');
  return value;
};

/** The coordinates of both places; undefined if the current location is needed but unknown. */
export const findEnds = async (
  departure: RouteplannerInputState,
  arrival: RouteplannerInputState,
): Promise<Ends | undefined> => {
  try {
    return { departure: await positionOf(departure), arrival: await positionOf(arrival) };
  } catch (error) {
    logger.warn('No place to search from', error);
    return undefined;
  }
};
