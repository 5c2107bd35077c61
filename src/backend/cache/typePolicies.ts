import type { FieldPolicy, TypePolicies } from '@apollo/client/cache';
import type { StoreObject } from '@apollo/client/utilities';

/** A newly written value takes the place of the cached one whole. */
const pickIncoming = <Value>(_existing: Value, incoming: Value) => incoming;

const replaced = (...fields: string[]): Record<string, FieldPolicy> =>
  Object.fromEntries(fields.map(field => [field, { merge: pickIncoming }]));

const mergeMembers = (existing: StoreObject | undefined, incoming: StoreObject) => ({
  ...existing,
  ...incoming,
});

export const typePolicies: TypePolicies = {
  Query: {
    fields: replaced(
      'search',
      'boughtProducts',
      'productSections',
      'activeProducts',
      'productHistory',
      'storedPaymentMethods',
    ),
  },
  StoredPaymentMethodList: { keyFields: ['customerId'], merge: pickIncoming },
  StoredPaymentMethod: { keyFields: false },
  Profile: {
    keyFields: ['email'],
    merge: true,
    fields: replaced('lineGroups', 'stops', 'routes', 'locations', 'preferences'),
  },
  Location: { keyFields: ['id'] },
  // The same stop or line differs from one service day to the next.
  Stop: { keyFields: ['id', 'date'], fields: replaced('lines', 'badges') },
  Line: { keyFields: ['id', 'date'], fields: { ...replaced('badges'), colors: { merge: mergeMembers } } },
  LineGroup: { keyFields: ['id'] },
  Route: { keyFields: ['id'] },
  // One travel state for the whole cache, whatever the answer says.
  TravelState: { keyFields: [], fields: replaced('events') },
  RouteResult: { keyFields: ['id'], fields: replaced('steps') },
  WidgetsResult: { fields: replaced('favoriteStopsWidgets', 'favoriteLinesWidgets') },
  FavoriteStopsWidgetResult: { fields: replaced('data') },
  FavoriteLinesWidgetResult: { fields: replaced('data') },
};
