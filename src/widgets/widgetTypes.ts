export type WidgetVisualisation = 'LIST' | 'CAROUSEL';

/** In the order in which they are offered. */
export const ALL_WIDGET_TYPES = [
  'FAVORITE_STOPS_WIDGET',
  'FAVORITE_LINES_WIDGET',
  'FAVORITE_LOCATIONS_WIDGET',
  'FAVORITE_ROUTES_WIDGET',
  'DIGITAL_TRAVEL_WIDGET',
  'TICKETS_WIDGET',
  'FOLLOW_YOUR_RIDE_WIDGET',
  'NEARBY_STOPS_WIDGET',
] as const;

export type WidgetType = (typeof ALL_WIDGET_TYPES)[number];

/** The number of items is in a field that depends on the type; 9 means all. */
export interface WidgetConfig {
  id: string;
  type: WidgetType;
  visualisation?: WidgetVisualisation;
  numberOfStops?: number;
  numberOfLines?: number;
  numberOfLocations?: number;
  numberOfRoutes?: number;
  /** Whether the server adds departures. */
  includePassages?: boolean;
}

/** The field with the number of items, by type. */
export const countFieldOf = {
  FAVORITE_STOPS_WIDGET: 'numberOfStops',
  FAVORITE_LINES_WIDGET: 'numberOfLines',
  FAVORITE_LOCATIONS_WIDGET: 'numberOfLocations',
  FAVORITE_ROUTES_WIDGET: 'numberOfRoutes',
} as const satisfies Partial<Record<WidgetType, keyof WidgetConfig>>;

export type FavoriteWidgetType = keyof typeof countFieldOf;

export const isFavoriteWidget = (type: WidgetType): type is FavoriteWidgetType => type in countFieldOf;

type DefaultConfig = Omit<WidgetConfig, 'id'>;

export const DEFAULT_FAVORITE_STOPS_WIDGET_CONFIG: DefaultConfig = {
  type: 'FAVORITE_STOPS_WIDGET',
  visualisation: 'CAROUSEL',
  numberOfStops: 3,
};
export const DEFAULT_FAVORITE_LINES_WIDGET_CONFIG: DefaultConfig = {
  type: 'FAVORITE_LINES_WIDGET',
  visualisation: 'CAROUSEL',
  numberOfLines: 3,
};
export const DEFAULT_FAVORITE_LOCATIONS_WIDGET_CONFIG: DefaultConfig = {
  type: 'FAVORITE_LOCATIONS_WIDGET',
  visualisation: 'CAROUSEL',
  numberOfLocations: 3,
};
export const DEFAULT_FAVORITE_ROUTES_WIDGET_CONFIG: DefaultConfig = {
  type: 'FAVORITE_ROUTES_WIDGET',
  visualisation: 'CAROUSEL',
  numberOfRoutes: 3,
};
export const DEFAULT_DIGITAL_TRAVEL_WIDGET_CONFIG: DefaultConfig = { type: 'DIGITAL_TRAVEL_WIDGET' };
export const DEFAULT_TICKETS_WIDGET_CONFIG: DefaultConfig = { type: 'TICKETS_WIDGET' };
export const DEFAULT_FOLLOW_YOUR_RIDE_WIDGET_CONFIG: DefaultConfig = { type: 'FOLLOW_YOUR_RIDE_WIDGET' };
export const DEFAULT_NEARBY_STOPS_WIDGET_CONFIG: DefaultConfig = {
  type: 'NEARBY_STOPS_WIDGET',
  visualisation: 'LIST',
};
