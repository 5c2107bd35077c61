import type { WidgetsInput } from '@/backend/graphqlOperations';
import type { WidgetConfig, WidgetType } from './widgetTypes';

const fields: [keyof WidgetsInput, WidgetType][] = [
  ['favoriteStopsWidgets', 'FAVORITE_STOPS_WIDGET'],
  ['favoriteLinesWidgets', 'FAVORITE_LINES_WIDGET'],
  ['favoriteLocationsWidgets', 'FAVORITE_LOCATIONS_WIDGET'],
  ['favoriteRoutesWidgets', 'FAVORITE_ROUTES_WIDGET'],
  ['digitalTravelWidgets', 'DIGITAL_TRAVEL_WIDGET'],
  ['ticketsWidgets', 'TICKETS_WIDGET'],
  ['followYourRideWidgets', 'FOLLOW_YOUR_RIDE_WIDGET'],
  ['nearbyStopsWidgets', 'NEARBY_STOPS_WIDGET'],
];

const inputOf = ({ id, type, includePassages }: WidgetConfig) =>
  type === 'FAVORITE_STOPS_WIDGET' ? { id, type, includePassages } : { id, type };

/** Asks for what these widgets show. */
export const getWidgetsInput = (configs?: WidgetConfig[]): WidgetsInput =>
  configs
    ? Object.fromEntries(
        fields.map(([field, type]) => [field, configs.filter(config => config.type === type).map(inputOf)]),
      )
    : {};
