import { Screens } from '@/navigation/routeNames';
import type { TextKey } from '@/utils/translate';
import type { WidgetConfig } from '@/widgets/widgetTypes';
import {
  getDefaultFavoriteLinesConfig,
  getDefaultFavoriteLocationsConfig,
  getDefaultFavoriteRoutesConfig,
  getDefaultFavoriteStopsConfig,
  getDefaultNearbyStopsWidgetConfig,
} from '../widgets/widgetConfigHelpers';

/** Part of the text keys. */
type Thing = 'stops' | 'lines' | 'locations' | 'routes';

const amountTexts = <Name extends Thing>(thing: Name) => {
  const key = <Word extends string>(word: Word) => `acc_favorite_${thing}_widget_${word}` as const;
  return {
    title: `favorite_${thing}_widget_amount_of_${thing}` as const,
    onChange: key(`number_of_${thing}_value`),
    minusButtonLabel: key(`minus_number_of_${thing}_label`),
    minusButtonHint: key(`minus_number_of_${thing}_hint`),
    plusButtonLabel: key(`plus_number_of_${thing}_label`),
    plusButtonHint: key(`plus_number_of_${thing}_hint`),
  };
};

/** The available settings of a type of widget. */
interface WidgetSettings {
  create: () => WidgetConfig;
  layout: Record<'title' | 'horizontalHint' | 'verticalHint', TextKey>;
  /** Only for widgets of favorites: the number of items, and the list to manage them. */
  favorites?: {
    section: TextKey;
    amount: ReturnType<typeof amountTexts>;
    manage: TextKey;
    list: (typeof Screens)['FAVORITE_STOPS' | 'FAVORITE_LINES' | 'FAVORITE_LOCATIONS' | 'FAVORITE_ROUTES'];
  };
}

export const widgetSettings: Record<string, WidgetSettings> = {
  [Screens.FAVORITE_STOPS_WIDGET_SETTINGS]: {
    create: getDefaultFavoriteStopsConfig,
    layout: {
      title: 'favorite_stops_widget_layout_title',
      horizontalHint: 'acc_edit_favorite_stop_widget_horizontal',
      verticalHint: 'acc_edit_favorite_stop_widget_vertical',
    },
    favorites: {
      section: 'favorite_stops_widget_name',
      amount: amountTexts('stops'),
      manage: 'widget_settings_manage_favorite_stops',
      list: Screens.FAVORITE_STOPS,
    },
  },
  [Screens.FAVORITE_LINES_WIDGET_SETTINGS]: {
    create: getDefaultFavoriteLinesConfig,
    layout: {
      title: 'favorite_lines_widget_layout_title',
      horizontalHint: 'acc_edit_favorite_lines_widget_horizontal',
      verticalHint: 'acc_edit_favorite_lines_widget_vertical',
    },
    favorites: {
      section: 'favorite_lines_widget_name',
      amount: amountTexts('lines'),
      manage: 'widget_settings_manage_favorite_lines',
      list: Screens.FAVORITE_LINES,
    },
  },
  [Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS]: {
    create: getDefaultFavoriteLocationsConfig,
    layout: {
      title: 'favorite_locations_widget_layout_title',
      horizontalHint: 'acc_edit_favorite_locations_widget_horizontal',
      verticalHint: 'acc_edit_favorite_locations_widget_vertical',
    },
    favorites: {
      section: 'favorite_locations_widget_name',
      amount: amountTexts('locations'),
      manage: 'widget_settings_manage_favorite_locations',
      list: Screens.FAVORITE_LOCATIONS,
    },
  },
  [Screens.FAVORITE_ROUTES_WIDGET_SETTINGS]: {
    create: getDefaultFavoriteRoutesConfig,
    layout: {
      title: 'favorite_routes_widget_layout_title',
      horizontalHint: 'acc_edit_favorite_routes_widget_horizontal',
      verticalHint: 'acc_edit_favorite_routes_widget_vertical',
    },
    favorites: {
      section: 'favorite_routes_widget_name',
      amount: amountTexts('routes'),
      manage: 'widget_settings_manage_favorite_routes',
      list: Screens.FAVORITE_ROUTES,
    },
  },
  [Screens.NEARBY_STOPS_WIDGET_SETTINGS]: {
    create: getDefaultNearbyStopsWidgetConfig,
    layout: {
      title: 'nearby_stops_widget_layout_title',
      horizontalHint: 'acc_edit_nearby_stops_widget_horizontal',
      verticalHint: 'acc_edit_nearby_stops_widget_vertical',
    },
  },
};
