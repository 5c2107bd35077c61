import type { Coordinate, Stop } from '@/backend/graphqlOperations';
import type { MapCoordinate } from '@/map/MapView';

/** The backend's way to name a place, in the map's. */
export const toPlace = ({ lt, ln }: Coordinate): MapCoordinate => ({ latitude: lt, longitude: ln });

/** Where a stop stands on a map; nothing when nobody knows. */
export const placeOf = (stop?: Pick<Stop, 'coordinate'> | null) =>
  stop?.coordinate ? toPlace(stop.coordinate) : undefined;
