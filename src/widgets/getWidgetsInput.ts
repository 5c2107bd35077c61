import type { WidgetsInput } from '@/backend/graphqlOperations';
import type { WidgetConfig, WidgetType } from './widgetTypes';

/** Under which name each kind is asked for and answered. */
export const fieldOf = {
  FAVORITE_STOPS_WIDGET: 'favoriteStopsWidgets',
  FAVORITE_LINES_WIDGET: 'favoriteLinesWidgets',
  FAVORITE_LOCATIONS_WIDGET: 'favoriteLocationsWidgets',
  FAVORITE_ROUTES_WIDGET: 'favoriteRoutesWidgets',
  DIGITAL_TRAVEL_WIDGET: 'digitalTravelWidgets',
  TICKETS_WIDGET: 'ticketsWidgets',
  FOLLOW_YOUR_RIDE_WIDGET: 'followYourRideWidgets',
  NEARBY_STOPS_WIDGET: 'nearbyStopsWidgets',
} as const satisfies Record<WidgetType, keyof WidgetsInput>;

const inputOf = ({ id, type, includePassages }: WidgetConfig) =>
  type === 'FAVORITE_STOPS_WIDGET' ? { id, type, includePassages } : { id, type };

/** Asks for what these widgets show. */
export const getWidgetsInput = (configs?: WidgetConfig[]): WidgetsInput =>
  configs
    ? Object.fromEntries(
        Object.entries(fieldOf).map(([type, field]) => [
          field,
          configs.filter(config => config.type === type).map(inputOf),
        ]),
      )
    : {};
