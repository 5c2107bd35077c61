import type { Position, RecentRoute, RouteplannerLocation } from './types';

interface Place {
  isCurrentLocation: boolean;
  location?: Position;
}

interface Stamped {
  createdAt?: number;
}

/** By position, since the same place can have different names. */
export const isSamePlace = (a: Place, b: Place) =>
  a.isCurrentLocation === b.isCurrentLocation &&
  a.location?.latitude === b.location?.latitude &&
  a.location?.longitude === b.location?.longitude;

/** Without comparing the options: a new search with other options replaces the old entry. */
export const isSameRoute = (a: RecentRoute, b: RecentRoute) =>
  isSamePlace(a.departure, b.departure) && isSamePlace(a.arrival, b.arrival);

export const addNewest = <Entry extends Stamped>(
  list: Entry[],
  entry: Entry,
  isSame: (a: Entry, b: Entry) => boolean,
): Entry[] => [...list.filter(other => !isSame(other, entry)), { ...entry, createdAt: Date.now() }];

/** Entries of earlier versions, which have no time, come last. */
export const newestFirst = <Entry>(list: Entry[], stampOf: (entry: Entry) => Stamped): Entry[] =>
  [...list].sort((a, b) => (stampOf(b).createdAt ?? 0) - (stampOf(a).createdAt ?? 0));

/** Earlier versions stored 0 for unknown positions. */
export const isValidRouteplannerLocation = ({ isCurrentLocation, location }: RouteplannerLocation) =>
  isCurrentLocation || Boolean(location?.latitude && location.longitude);
