import { useCallback, useRef, useState } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import type { MapCoordinate, MapRegion } from '@/shared/MapView';
import { mergeStops } from '@/stop/mergeStops';
import { getState } from '@/store/holder';
import { preferencesSelectors } from '@/store/preferences';
import { distanceBetween } from '@/utils/distanceBetween';
import { createLogger } from '@/utils/logger';
import { getDistanceCirclesRadii } from '../distanceCircles';
import { fetchNearbyStops } from '../fetchNearbyStops';

const logger = createLogger('SearchMap');

/** In metres: enough for what the map shows with the circles of walking distance. */
const RADIUS_WITH_CIRCLES = 500;

/** The stops of every place that the map has been moved to. */
export const useMapStops = (firstCentre: MapCoordinate) => {
  const [stops, setStops] = useState<Stop[]>([]);
  const loadedCentre = useRef(firstCentre);

  const load = useCallback(({ latitude, longitude }: MapCoordinate) => {
    const radius = preferencesSelectors.shouldShowDistanceCircles(getState())
      ? RADIUS_WITH_CIRCLES
      : getDistanceCirclesRadii().longDistanceRadius;
    fetchNearbyStops(latitude, longitude, radius)
      .then(found => setStops(held => mergeStops(held, found ?? [])))
      .catch(error => logger.warn('The stops around could not be loaded', error));
  }, []);

  /** Loads what came into view, if the map has moved far enough for what it shows. */
  const followRegion = useCallback(
    (region: MapRegion) => {
      if (distanceBetween(loadedCentre.current, region) <= (region.longitudeDelta * 100) / 2) return;
      loadedCentre.current = region;
      load(region);
    },
    [load],
  );

  /** The next movement is measured from here. */
  const measureFrom = useCallback((centre: MapCoordinate) => {
    loadedCentre.current = centre;
  }, []);

  return { stops, load, followRegion, measureFrom };
};
