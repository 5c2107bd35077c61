import { useCallback } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import type { MarkerState } from '@/map/MapView';
import { useFavoriteIds } from '@/profile/favoriteIds';

type MarkedStop = Pick<Stop, 'id' | 'isRemoved' | 'redirectId' | 'isServed'>;

const lookOf = (stop: MarkedStop, isServed: boolean, favorites: ReadonlySet<string>) => {
  if (stop.isRemoved || stop.redirectId) return '_REMOVED';
  if (!isServed) return '_NOT_SERVED';
  return favorites.has(stop.id) ? '_FAVORITE' : '';
};

/**
 * The state of a stop's marker on the map. Whether the stop is served can be overridden by a ride, which knows
 * better.
 */
export const useMarkerState = () => {
  const favorites = useFavoriteIds('stops');
  const calculateMarkerState = useCallback(
    (stop: MarkedStop, currentStop?: { id: string } | null, isServed = stop.isServed): MarkerState =>
      `${stop.id === currentStop?.id ? 'ACTIVE' : 'INACTIVE'}${lookOf(stop, isServed, favorites)}`,
    [favorites],
  );
  return { calculateMarkerState };
};
