import { useMemo } from 'react';
import { useProfile } from '@/marks/useProfile';
import { useAppSelector } from '@/store/hooks';
import { getRecentLocations } from './store';
import type { RouteplannerLocationItemData } from './types';

/** Whether a place is one of the traveller's favorites, and whether it was chosen before. */
export const useFavoriteRecents = (place?: RouteplannerLocationItemData) => {
  const favorites = useProfile({ fetchPolicy: 'cache-only' }).data?.profile?.locations;
  const title = place?.isCurrentLocation ? '' : place?.title;
  const isFavorite =
    Boolean(title) && Boolean(favorites?.some(({ name, alias }) => name === title || alias === title));
  const isRecent = useAppSelector(
    state =>
      Boolean(title) &&
      getRecentLocations(state).some(({ id, textValue }) => id === place?.id || textValue === title),
  );
  return useMemo(() => ({ isFavorite, isRecent }), [isFavorite, isRecent]);
};
