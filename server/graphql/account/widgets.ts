import type {
  MutationSyncWidgetsArgs,
  QueryWidgetsArgs,
  WidgetInput,
  WidgetsResult,
} from '@/backend/graphqlOperations';
import type { Account } from '../../accounts';
import type { Context } from '../context';
import { refuse } from '../errors';
import { cardPassages } from '../stops';
import { requireAccount, optionalAccount } from '../traveller';
import { profileOf } from './profile';

const asked = (widgets: WidgetInput[] | null | undefined) =>
  (widgets ?? []).map(({ id, type }) => ({ id, type }));

export const widgetQueries = {
  /** Also answers without a login: widgets that need one return an error. */
  widgets(_: unknown, { input }: QueryWidgetsArgs, context: Context): WidgetsResult {
    const account = optionalAccount(context);
    const profile = account && !account.hasBrokenWidgets ? profileOf(account, context) : undefined;
    const error = profile ? undefined : account ? 'GENERIC_ERROR' : 'NOT_LOGGED_IN';
    return {
      favoriteStopsWidgets: (input.favoriteStopsWidgets ?? []).map(({ id, type, includePassages }) => ({
        id,
        type,
        error,
        data: profile?.stops?.map(stop => ({
          stop,
          passages: includePassages ? cardPassages(stop.id, context) : [],
        })),
      })),
      favoriteLinesWidgets: asked(input.favoriteLinesWidgets).map(widget => ({
        ...widget,
        error,
        data: profile?.lineGroups,
      })),
      favoriteLocationsWidgets: asked(input.favoriteLocationsWidgets).map(widget => ({
        ...widget,
        error,
        data: profile?.locations,
      })),
      favoriteRoutesWidgets: asked(input.favoriteRoutesWidgets).map(widget => ({
        ...widget,
        error,
        data: profile?.routes,
      })),
      digitalTravelWidgets: asked(input.digitalTravelWidgets),
      ticketsWidgets: asked(input.ticketsWidgets),
      followYourRideWidgets: asked(input.followYourRideWidgets),
      nearbyStopsWidgets: asked(input.nearbyStopsWidgets),
    };
  },
};

interface Configuration {
  widgets?: unknown[];
  /** Undefined if the traveller has never changed the home screen. */
  lastUpdatedAt?: number;
}

const read = (json: string): Configuration => {
  try {
    const { widgets, lastUpdatedAt } = JSON.parse(json) as Configuration;
    if (widgets === undefined || Array.isArray(widgets)) {
      return { widgets, lastUpdatedAt: typeof lastUpdatedAt === 'number' ? lastUpdatedAt : undefined };
    }
  } catch {
    // Reported below.
  }
  throw refuse('This is no configuration of widgets.', { code: 'BAD_USER_INPUT' });
};

/**
 * The default home screen: digital boarding if a card is activated for it, a widget for each type of favorites, then
 * nearby stops.
 */
const standardWidgets = ({ boardingCard, stopIds, lineGroupIds, locations, routes }: Account) => {
  const favorites = [
    { type: 'FAVORITE_STOPS_WIDGET', count: 'numberOfStops', held: stopIds },
    { type: 'FAVORITE_LINES_WIDGET', count: 'numberOfLines', held: lineGroupIds },
    { type: 'FAVORITE_LOCATIONS_WIDGET', count: 'numberOfLocations', held: locations },
    { type: 'FAVORITE_ROUTES_WIDGET', count: 'numberOfRoutes', held: routes },
  ];
  return [
    ...(boardingCard ? [{ id: 'standard-DIGITAL_TRAVEL_WIDGET', type: 'DIGITAL_TRAVEL_WIDGET' }] : []),
    ...favorites
      .filter(({ type, held }) => held.length || type === 'FAVORITE_STOPS_WIDGET')
      .map(({ type, count }) => ({ id: `standard-${type}`, type, visualisation: 'CAROUSEL', [count]: 3 })),
    { id: 'standard-NEARBY_STOPS_WIDGET', type: 'NEARBY_STOPS_WIDGET', visualisation: 'LIST' },
  ];
};

export const widgetMutations = {
  /** The latest change is kept, whichever phone it comes from. */
  syncWidgets(_: unknown, { input }: MutationSyncWidgetsArgs, context: Context) {
    const account = requireAccount(context);
    const sent = read(input.configJson);
    const held = account.widgetsJson === undefined ? undefined : read(account.widgetsJson);
    if (sent.widgets && sent.lastUpdatedAt && sent.lastUpdatedAt >= (held?.lastUpdatedAt ?? 0)) {
      account.widgetsJson = input.configJson;
    }
    return { configJson: account.widgetsJson ?? JSON.stringify({ widgets: standardWidgets(account) }) };
  },
};
