import type { Transport } from '@/backend/graphqlOperations';
import { ALL_POSSIBLE_ROUTE_TRANSPORTS } from '../routeplannerConstants';

/** For analytics: each means of transport with whether it is chosen. */
export const getTransportsObject = (transports: Transport[]) =>
  Object.fromEntries(
    ALL_POSSIBLE_ROUTE_TRANSPORTS.map(transport => [transport, transports.includes(transport)]),
  );
