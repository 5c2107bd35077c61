import type { FavoriteRouteFragmentFragment, Location } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';
import type { RouteplannerLocationItemData } from '@/route/types';

declare module '@/navigation/params' {
  interface KnownParams {
    [Screens.FAVORITE_LOCATION_FORM]: { mode: 'add' } | { mode: 'edit'; location: Location };
    [Screens.FAVORITE_ROUTE_FORM]: { mode: 'add' } | { mode: 'edit'; route: FavoriteRouteFragmentFragment };
    [Screens.FAVORITE_LOCATION_AUTOSUGGEST]: {
      onSuggestionSelected: (place: RouteplannerLocationItemData) => void;
      /** What to offer before the traveller types; both are off by default. */
      showCurrentLocation?: boolean;
      showFavorites?: boolean;
    };
  }
}
