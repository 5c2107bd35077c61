import { FavoriteLineEmpty, FavoriteLocationsEmpty, FavoriteRoutesEmpty } from '@/favorites/emptyFavorites';
import { FavoriteLineGroupCard } from '@/favorites/FavoriteLineGroupCard';
import { FavoriteLocationCard } from '@/favorites/FavoriteLocationCard';
import { FavoriteRouteCard } from '@/favorites/FavoriteRouteCard';
import { NotSignedInLines, NotSignedInLocations, NotSignedInRoutes } from '@/favorites/notSignedIn';
import { Screens } from '@/navigation/routeNames';
import type { FavoriteWidgetConfig } from './favoriteWidgetConfig';
import { GenericFavoriteWidget } from './GenericFavoriteWidget';
import type { ItemOf, WidgetProps } from './shownWidgets';

const lines: FavoriteWidgetConfig<ItemOf<'favoriteLinesWidgets'>> = {
  type: 'FAVORITE_LINES_WIDGET',
  texts: {
    title: 'widget_favourite_lines_title',
    spokenTitle: 'acc_favorite_line_widget_title',
    position: 'acc_favorite_lines_widget_horizontal_carousel_index',
    showAllHint: 'acc_favorite_lines_widget_show_all',
    failed: 'widget_favorite_lines_error_description',
  },
  showAllEvent: 'PRESS_HOMESCREEN_FAVLINES_SHOWALL',
  list: Screens.FAVORITE_LINES,
  settings: Screens.FAVORITE_LINES_WIDGET_SETTINGS,
  keyOf: ({ id }) => id,
  renderItem: (lineGroup, _, onLayout) => (
    <FavoriteLineGroupCard showAsWidget lineGroup={lineGroup} bottomMargin={0} onLayout={onLayout} />
  ),
  Empty: FavoriteLineEmpty,
  NotSignedIn: NotSignedInLines,
};

const locations: FavoriteWidgetConfig<ItemOf<'favoriteLocationsWidgets'>> = {
  type: 'FAVORITE_LOCATIONS_WIDGET',
  texts: {
    title: 'widget_favourite_locations_title',
    spokenTitle: 'acc_favorite_location_widget_title',
    position: 'acc_favorite_locations_widget_horizontal_carousel_index',
    showAllHint: 'acc_favorite_locations_widget_show_all',
    failed: 'widget_favorite_locations_error_description',
  },
  showAllEvent: 'PRESS_HOMESCREEN_FAVLOCATIONS_SHOWALL',
  list: Screens.FAVORITE_LOCATIONS,
  settings: Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS,
  keyOf: ({ id }) => id,
  renderItem: (location, _, onLayout) => (
    <FavoriteLocationCard location={location} bottomMargin={0} onLayout={onLayout} />
  ),
  Empty: FavoriteLocationsEmpty,
  NotSignedIn: NotSignedInLocations,
};

const routes: FavoriteWidgetConfig<ItemOf<'favoriteRoutesWidgets'>> = {
  type: 'FAVORITE_ROUTES_WIDGET',
  texts: {
    title: 'widget_favourite_routes_title',
    spokenTitle: 'acc_favorite_routes_widget_title',
    position: 'acc_favorite_routes_widget_horizontal_carousel_index',
    showAllHint: 'acc_favorite_routes_widget_show_all',
    failed: 'widget_favorite_routes_error_description',
  },
  showAllEvent: 'PRESS_HOMESCREEN_FAVROUTES_SHOWALL',
  list: Screens.FAVORITE_ROUTES,
  settings: Screens.FAVORITE_ROUTES_WIDGET_SETTINGS,
  keyOf: ({ id }) => id,
  renderItem: (route, _, onLayout) => (
    <FavoriteRouteCard route={route} bottomMargin={0} onLayout={onLayout} />
  ),
  Empty: FavoriteRoutesEmpty,
  NotSignedIn: NotSignedInRoutes,
};

export const FavoriteLinesWidget = (props: WidgetProps<'favoriteLinesWidgets'>) => (
  <GenericFavoriteWidget kind={lines} {...props} />
);

export const FavoriteLocationsWidget = (props: WidgetProps<'favoriteLocationsWidgets'>) => (
  <GenericFavoriteWidget kind={locations} {...props} />
);

export const FavoriteRoutesWidget = (props: WidgetProps<'favoriteRoutesWidgets'>) => (
  <GenericFavoriteWidget kind={routes} {...props} />
);
