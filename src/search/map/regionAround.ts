import type { MapCoordinate, MapRegion } from '@/map/MapView';
import { calculateCoordinateSpan } from '../distanceCircles';

interface Frame {
  /** In metres, for a circle that must be completely visible. */
  radius?: number;
  /** Whether the panel covers the lower half of the map. */
  isHalfCovered: boolean;
  /** The current region, whose zoom is kept. */
  current?: MapRegion;
}

const CLOSE = { latitudeDelta: 0.007, longitudeDelta: 0.003 };

/** The region that shows the traveller in the middle of the part above the panel. */
export const regionAround = (
  place: MapCoordinate,
  { radius, isHalfCovered, current = { ...place, ...CLOSE } }: Frame,
): MapRegion => {
  const { latitudeDelta, longitudeDelta } = radius ? calculateCoordinateSpan(place, radius) : current;
  const share = isHalfCovered ? (radius ? 0.45 : 0.27) : 0.1;
  return {
    latitude: place.latitude - share * latitudeDelta,
    longitude: place.longitude,
    latitudeDelta,
    longitudeDelta,
  };
};
