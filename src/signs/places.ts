import type { Coordinate, Stop } from '@/backend/graphqlOperations';
import type { MapCoordinate } from '@/map/MapView';

/** Converts the backend's coordinates to the map's. */
export const toPlace = ({ lt, ln }: Pick<Coordinate, 'lt' | 'ln'>): MapCoordinate => ({
  latitude: lt,
  longitude: ln,
});

/** In stored routes this coordinate means: the traveller's current location. */
export const HERE = { lt: -1, ln: -1 };
export const isHere = (coordinate?: Pick<Coordinate, 'lt'> | null) => coordinate?.lt === HERE.lt;

/** A stop's coordinate for the map; undefined if it is unknown. */
export const placeOf = (stop?: Pick<Stop, 'coordinate'> | null) =>
  stop?.coordinate ? toPlace(stop.coordinate) : undefined;
