import { useCallback, useEffect, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import {
  NearbyStopsDocument,
  type NearbyStopsQuery,
  type NearbyStopsQueryVariables,
  type Stop,
} from '@/backend/graphqlOperations';
import { createLogger } from '@/utils/logger';
import { mergeStops } from '../mergeStops';

const logger = createLogger('StopMap');
const RADIUS = 750;

/** The stops around the current one, and around each further place that the map is moved to. */
export const useStopsAround = (currentStop?: Stop | null) => {
  const [stops, setStops] = useState<Stop[]>([]);

  const load = useCallback((lt: number, ln: number) => {
    getApolloClient()
      .query<NearbyStopsQuery, NearbyStopsQueryVariables>({
        query: NearbyStopsDocument,
        variables: { input: { ln, lt, radius: RADIUS } },
        fetchPolicy: 'no-cache',
      })
      .then(({ data }) => setStops(held => mergeStops(held, data?.nearbyStops ?? [])))
      .catch(error => logger.warn('The stops around could not be loaded', error));
  }, []);

  const { lt, ln } = currentStop?.coordinate ?? {};
  useEffect(() => {
    if (lt !== undefined && ln !== undefined) load(lt, ln);
  }, [lt, ln, load]);

  return { stops, load };
};
