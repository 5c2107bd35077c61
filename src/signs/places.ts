import type { Coordinate, Stop } from '@/backend/graphqlOperations';
import type { MapCoordinate } from '@/map/MapView';

/** The backend's way to name a place, in the map's. */
export const toPlace = ({ lt, ln }: Pick<Coordinate, 'lt' | 'ln'>): MapCoordinate => ({
  latitude: lt,
  longitude: ln,
});

/** In a route that is kept: the place where the traveller is when they open it. */
export const HERE = { lt: -1, ln: -1 };
export const isHere = (coordinate?: Pick<Coordinate, 'lt'> | null) => coordinate?.lt === HERE.lt;

/** Where a stop stands on a map; nothing when nobody knows. */
export const placeOf = (stop?: Pick<Stop, 'coordinate'> | null) =>
  stop?.coordinate ? toPlace(stop.coordinate) : undefined;
