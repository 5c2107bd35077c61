import type { Navigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';

/** Opens the screen that adds a favorite of this type. */
export const addFavorite = {
  stop: (navigate: Navigate) => navigate(Screens.ADD_FAVORITE),
  line: (navigate: Navigate) => navigate(Screens.ADD_FAVORITE, { mode: 'line' }),
  location: (navigate: Navigate) =>
    navigate(Stacks.FAVORITE_LOCATION_FORM, {
      screen: Screens.FAVORITE_LOCATION_FORM,
      params: { mode: 'add' },
    }),
  route: (navigate: Navigate) =>
    navigate(Stacks.FAVORITE_ROUTE_FORM, { screen: Screens.FAVORITE_ROUTE_FORM, params: { mode: 'add' } }),
};

export const showNearbyStops = (navigate: Navigate, screenReaderEnabled: boolean) =>
  navigate(Stacks.SEARCH, {
    screen: Screens.SEARCH,
    params: { focusResults: false, openNearbyStopsPanel: true, screenReaderEnabled },
  });
