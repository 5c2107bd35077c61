import { t, type TextKey } from '@/utils/translate';
import { randomUUID } from '@/utils/uuid';
import {
  DEFAULT_DIGITAL_TRAVEL_WIDGET_CONFIG,
  DEFAULT_FAVORITE_LINES_WIDGET_CONFIG,
  DEFAULT_FAVORITE_LOCATIONS_WIDGET_CONFIG,
  DEFAULT_FAVORITE_ROUTES_WIDGET_CONFIG,
  DEFAULT_FAVORITE_STOPS_WIDGET_CONFIG,
  DEFAULT_FOLLOW_YOUR_RIDE_WIDGET_CONFIG,
  DEFAULT_NEARBY_STOPS_WIDGET_CONFIG,
  DEFAULT_TICKETS_WIDGET_CONFIG,
  type WidgetConfig,
  type WidgetType,
} from '@/widgets/widgetTypes';

const maker = (record: Omit<WidgetConfig, 'id'>) => (): WidgetConfig => ({ id: randomUUID(), ...record });

export const getDefaultFavoriteStopsConfig = maker(DEFAULT_FAVORITE_STOPS_WIDGET_CONFIG);
export const getDefaultFavoriteLinesConfig = maker(DEFAULT_FAVORITE_LINES_WIDGET_CONFIG);
export const getDefaultFavoriteLocationsConfig = maker(DEFAULT_FAVORITE_LOCATIONS_WIDGET_CONFIG);
export const getDefaultFavoriteRoutesConfig = maker(DEFAULT_FAVORITE_ROUTES_WIDGET_CONFIG);
export const getDefaultDigitalTravelConfig = maker(DEFAULT_DIGITAL_TRAVEL_WIDGET_CONFIG);
export const getDefaultTicketsConfig = maker(DEFAULT_TICKETS_WIDGET_CONFIG);
export const getDefaultFollowYourRideConfig = maker(DEFAULT_FOLLOW_YOUR_RIDE_WIDGET_CONFIG);
export const getDefaultNearbyStopsWidgetConfig = maker(DEFAULT_NEARBY_STOPS_WIDGET_CONFIG);

interface Kind {
  label: TextKey;
  description: TextKey;
  create: () => WidgetConfig;
}

const kinds: Record<WidgetType, Kind> = {
  FAVORITE_STOPS_WIDGET: {
    label: 'favorite_stops_widget_name',
    description: 'favorite_stops_widget_description',
    create: getDefaultFavoriteStopsConfig,
  },
  FAVORITE_LINES_WIDGET: {
    label: 'favorite_lines_widget_name',
    description: 'favorite_lines_widget_description',
    create: getDefaultFavoriteLinesConfig,
  },
  FAVORITE_LOCATIONS_WIDGET: {
    label: 'favorite_locations_widget_name',
    description: 'favorite_locations_widget_description',
    create: getDefaultFavoriteLocationsConfig,
  },
  FAVORITE_ROUTES_WIDGET: {
    label: 'favorite_routes_widget_name',
    description: 'favorite_routes_widget_description',
    create: getDefaultFavoriteRoutesConfig,
  },
  DIGITAL_TRAVEL_WIDGET: {
    label: 'digital_travel_widget_name',
    description: 'digital_travel_widget_description',
    create: getDefaultDigitalTravelConfig,
  },
  TICKETS_WIDGET: {
    label: 'tickets_widget_name',
    description: 'tickets_widget_description',
    create: getDefaultTicketsConfig,
  },
  FOLLOW_YOUR_RIDE_WIDGET: {
    label: 'widget_follow_ride_title',
    description: 'widget_follow_ride_description',
    create: getDefaultFollowYourRideConfig,
  },
  NEARBY_STOPS_WIDGET: {
    label: 'widget_nearby_stops_title',
    description: 'widget_nearby_stops_description',
    create: getDefaultNearbyStopsWidgetConfig,
  },
};

/** The name and the description of a type of widget. */
export const getCopyForWidgetType = (type: WidgetType) => {
  const { label, description } = kinds[type];
  return { label: t(label), description: t(description) };
};

export const createWidgetOfType = (type: WidgetType) => kinds[type].create();
