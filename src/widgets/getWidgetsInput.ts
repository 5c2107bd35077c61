import type { WidgetsInput } from '@/backend/graphqlOperations';
import type { WidgetConfig, WidgetType } from './widgetTypes';

/** The type's field in the query's input and in its answer. Types without one need nothing from the query. */
export const fieldOf = {
  FAVORITE_STOPS_WIDGET: 'favoriteStopsWidgets',
  FAVORITE_LINES_WIDGET: 'favoriteLinesWidgets',
  FAVORITE_LOCATIONS_WIDGET: 'favoriteLocationsWidgets',
  FAVORITE_ROUTES_WIDGET: 'favoriteRoutesWidgets',
  DIGITAL_TRAVEL_WIDGET: 'digitalTravelWidgets',
  TICKETS_WIDGET: 'ticketsWidgets',
  FOLLOW_YOUR_RIDE_WIDGET: 'followYourRideWidgets',
  NEARBY_STOPS_WIDGET: 'nearbyStopsWidgets',
} as const satisfies Partial<Record<WidgetType, keyof WidgetsInput>>;

export const isQueried = (type: WidgetType): type is keyof typeof fieldOf => type in fieldOf;

const inputOf = ({ id, type, includePassages }: WidgetConfig) =>
  type === 'FAVORITE_STOPS_WIDGET' ? { id, type, includePassages } : { id, type };

/** The input to request the content of these widgets. */
export const getWidgetsInput = (configs?: WidgetConfig[]): WidgetsInput =>
  configs
    ? Object.fromEntries(
        Object.entries(fieldOf).map(([type, field]) => [
          field,
          configs.filter(config => config.type === type).map(inputOf),
        ]),
      )
    : {};
