import type { Position, RecentRoute, RouteplannerLocation } from './types';

interface Place {
  isCurrentLocation: boolean;
  location?: Position;
}

interface Stamped {
  createdAt?: number;
}

/** Names don't count: a place that was found under another name is still the same. */
export const isSamePlace = (a: Place, b: Place) =>
  a.isCurrentLocation === b.isCurrentLocation &&
  a.location?.latitude === b.location?.latitude &&
  a.location?.longitude === b.location?.longitude;

/** Options don't count: the same journey searched otherwise replaces the earlier one. */
export const isSameRoute = (a: RecentRoute, b: RecentRoute) =>
  isSamePlace(a.departure, b.departure) && isSamePlace(a.arrival, b.arrival);

export const addNewest = <Entry extends Stamped>(
  list: Entry[],
  entry: Entry,
  isSame: (a: Entry, b: Entry) => boolean,
): Entry[] => [...list.filter(other => !isSame(other, entry)), { ...entry, createdAt: Date.now() }];

/** What an earlier version stored without a time comes last. */
export const newestFirst = <Entry>(list: Entry[], stampOf: (entry: Entry) => Stamped): Entry[] =>
  [...list].sort((a, b) => (stampOf(b).createdAt ?? 0) - (stampOf(a).createdAt ?? 0));

/** Latitude or longitude 0 is what earlier versions stored when they knew no position. */
export const isValidRouteplannerLocation = ({ isCurrentLocation, location }: RouteplannerLocation) =>
  isCurrentLocation || Boolean(location?.latitude && location.longitude);
