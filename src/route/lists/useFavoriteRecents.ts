import { useMemo } from 'react';
import { useIsFavoritePlace } from '@/profile/favoriteIds';
import { useAppSelector } from '@/store/hooks';
import { getRecentLocations } from '../store';
import type { RouteplannerLocationItemData } from '../types';

/** Whether a place is a favorite and whether it is among the recent ones. */
export const useFavoriteRecents = (place?: RouteplannerLocationItemData) => {
  const title = place?.isCurrentLocation ? undefined : place?.title;
  const isFavorite = useIsFavoritePlace(title);
  const isRecent = useAppSelector(
    state =>
      Boolean(title) &&
      getRecentLocations(state).some(({ id, textValue }) => id === place?.id || textValue === title),
  );
  return useMemo(() => ({ isFavorite, isRecent }), [isFavorite, isRecent]);
};
