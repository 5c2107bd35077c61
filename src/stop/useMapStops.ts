import { useCallback, useRef, useState } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import type { MapCoordinate, MapRegion } from '@/map/MapView';
import { mergeStops } from './mergeStops';
import { distanceBetween } from '@/utils/distanceBetween';
import { createLogger } from '@/utils/logger';
import { fetchNearbyStops } from './fetchNearbyStops';

const logger = createLogger('Stops on a map');

interface Options {
  /** In metres, around each centre. */
  getRadius: () => number;
  /** How far the map must move before more stops are loaded, as a fraction of the visible region. */
  step: number;
  /** The centre for which stops are already loaded; by default the first one that the map reports. */
  firstCentre?: MapCoordinate;
}

/** Collects the stops of all regions that the map has shown. */
export const useMapStops = ({ getRadius, step, firstCentre }: Options) => {
  const [stops, setStops] = useState<Stop[]>([]);
  const loadedCentre = useRef(firstCentre);

  const load = useCallback(
    ({ latitude, longitude }: MapCoordinate) => {
      fetchNearbyStops(latitude, longitude, getRadius())
        .then(found => setStops(held => mergeStops(held, found ?? [])))
        .catch(error => logger.warn('The stops around could not be loaded', error));
    },
    [getRadius],
  );

  /** Loads stops if the map has moved far enough. */
  const followRegion = useCallback(
    (region: MapRegion) => {
      loadedCentre.current ??= region;
      if (distanceBetween(loadedCentre.current, region) <= region.longitudeDelta * 100 * step) return;
      loadedCentre.current = region;
      load(region);
    },
    [load, step],
  );

  /** Measures the next movement from this centre. */
  const measureFrom = useCallback((centre: MapCoordinate) => {
    loadedCentre.current = centre;
  }, []);

  return { stops, load, followRegion, measureFrom };
};
