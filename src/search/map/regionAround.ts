import type { MapCoordinate, MapRegion } from '@/map/MapView';
import { calculateCoordinateSpan } from '../distanceCircles';

interface Frame {
  /** In metres, if the circle of that size is to be seen whole. */
  radius?: number;
  /** The panel covers the lower half of the map. */
  isHalfCovered: boolean;
  /** What the map shows now. */
  current?: MapRegion;
}

const CLOSE = { latitudeDelta: 0.007, longitudeDelta: 0.003 };

/** What the map shows so that the traveller stands in the part of it that the panel leaves free. */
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
