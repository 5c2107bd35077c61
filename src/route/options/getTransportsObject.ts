import type { Transport } from '@/backend/graphqlOperations';
import { ALL_POSSIBLE_ROUTE_TRANSPORTS } from '../routeplannerConstants';

/** For analytics: whether each means of transport is selected. */
export const getTransportsObject = (transports: Transport[]) =>
  Object.fromEntries(
    ALL_POSSIBLE_ROUTE_TRANSPORTS.map(transport => [transport, transports.includes(transport)]),
  );
