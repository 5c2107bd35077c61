import { useCallback, useEffect, useState } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import { fetchNearbyStops } from '@/search/fetchNearbyStops';
import { createLogger } from '@/utils/logger';
import { mergeStops } from '../mergeStops';

const logger = createLogger('StopMap');
const RADIUS = 750;

/** The stops around the current one, and around each further place that the map is moved to. */
export const useStopsAround = (currentStop?: Stop | null) => {
  const [stops, setStops] = useState<Stop[]>([]);

  const load = useCallback((lt: number, ln: number) => {
    fetchNearbyStops(lt, ln, RADIUS)
      .then(found => setStops(held => mergeStops(held, found ?? [])))
      .catch(error => logger.warn('The stops around could not be loaded', error));
  }, []);

  const { lt, ln } = currentStop?.coordinate ?? {};
  useEffect(() => {
    if (lt !== undefined && ln !== undefined) load(lt, ln);
  }, [lt, ln, load]);

  return { stops, load };
};
