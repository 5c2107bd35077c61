import type { FieldPolicy, FieldReadFunction, TypePolicies } from '@apollo/client/cache';
import type { StoreObject } from '@apollo/client/utilities';

/** A newly written value takes the place of the cached one whole. */
const pickIncoming = <Value>(_existing: Value, incoming: Value) => incoming;

const replaced = (...fields: string[]): Record<string, FieldPolicy> =>
  Object.fromEntries(fields.map(field => [field, { merge: pickIncoming }]));

const mergeMembers = (existing: StoreObject | undefined, incoming: StoreObject) => ({
  ...existing,
  ...incoming,
});

/** "favoriteStopsWidgets" holds records of the type "FavoriteStopsWidgetResult". */
const typeIn = (list: string) => `${list[0]!.toUpperCase()}${list.slice(1, -1)}Result`;

/** A home screen that was arranged anew shows the widgets that are known from before; a list drops those that are not. */
const composeWidgets: FieldReadFunction = (answer, { args, canRead, toReference }) => {
  if (answer || !args) return answer;
  const asked = Object.entries<{ id: string }[]>(args.input);
  const lists = asked.map(([list, widgets]) => {
    const known = widgets.map(({ id }) => toReference({ __typename: typeIn(list), id }));
    return [list, known.filter(canRead)] as const;
  });
  const isKnown = lists.some(([, known]) => known.length) || asked.every(([, widgets]) => !widgets.length);
  return isKnown ? { __typename: 'WidgetsResult', ...Object.fromEntries(lists) } : undefined;
};

export const typePolicies: TypePolicies = {
  Query: {
    fields: {
      ...replaced(
        'search',
        'boughtProducts',
        'productSections',
        'activeProducts',
        'productHistory',
        'storedPaymentMethods',
      ),
      widgets: composeWidgets,
    },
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
