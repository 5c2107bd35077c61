import { useCallback, useRef, useState } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import type { MapCoordinate, MapRegion } from '@/map/MapView';
import { mergeStops } from './mergeStops';
import { distanceBetween } from '@/utils/distanceBetween';
import { createLogger } from '@/utils/logger';
import { fetchNearbyStops } from './fetchNearbyStops';

const logger = createLogger('Stops on a map');

interface Options {
  /** How far around each place, in metres. */
  getRadius: () => number;
  /** How far the map must move before stops load again, as a fraction of the visible region. */
  step: number;
  /** The centre from which the first movement is measured; without one, the first that the map reports. */
  firstCentre?: MapCoordinate;
}

/** The stops of every place that a map has been moved to. */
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

  /** Loads what came into view, if the map has moved far enough for what it shows. */
  const followRegion = useCallback(
    (region: MapRegion) => {
      loadedCentre.current ??= region;
      if (distanceBetween(loadedCentre.current, region) <= region.longitudeDelta * 100 * step) return;
      loadedCentre.current = region;
      load(region);
    },
    [load, step],
  );

  /** The next movement is measured from here. */
  const measureFrom = useCallback((centre: MapCoordinate) => {
    loadedCentre.current = centre;
  }, []);

  return { stops, load, followRegion, measureFrom };
};
