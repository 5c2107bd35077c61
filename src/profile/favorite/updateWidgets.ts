import type { ApolloCache, NormalizedCacheObject, Reference } from '@apollo/client/core';

const stopOnWidget = (stop: Reference) => ({ __typename: 'StopWithPassages', stop, passages: null });

/** The field of the profile that contains a widget's favorites. */
const lists: Record<string, string> = {
  FavoriteStopsWidgetResult: 'stops',
  FavoriteLinesWidgetResult: 'lineGroups',
  FavoriteLocationsWidgetResult: 'locations',
  FavoriteRoutesWidgetResult: 'routes',
};

/** Copies the favorites from the cached profile to the cached widgets. */
export const updateWidgets = (cache: ApolloCache<NormalizedCacheObject>) => {
  const records = Object.entries(cache.extract());
  const profile = records.find(([, record]) => record?.__typename === 'Profile')?.[1];
  for (const [id, record] of records) {
    const list = lists[record?.__typename ?? ''];
    const favorites = list && (profile?.[list] as Reference[] | null | undefined);
    if (!favorites) continue;
    const data = list === 'stops' ? favorites.map(stopOnWidget) : favorites;
    cache.modify({ id, fields: { data: () => data } });
  }
};
