import type { FieldPolicy, FieldReadFunction, TypePolicies } from '@apollo/client/cache';
import type { StoreObject } from '@apollo/client/utilities';
import { lastAnsweredAt } from '../serverClock';

/** Replaces the cached value instead of merging. */
const pickIncoming = <Value>(_existing: Value, incoming: Value) => incoming;

const replaced = (...fields: string[]): Record<string, FieldPolicy> =>
  Object.fromEntries(fields.map(field => [field, { merge: pickIncoming }]));

const mergeMembers = (existing: StoreObject | undefined, incoming: StoreObject) => ({
  ...existing,
  ...incoming,
});

/** "favoriteStopsWidgets" contains records of the type "FavoriteStopsWidgetResult". */
const typeIn = (list: string) => `${list[0]!.toUpperCase()}${list.slice(1, -1)}Result`;

/** After the home screen was rearranged, the known widgets are shown at once; those without data are left out. */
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

/** A boarding that the server still confirms after its end counts at least until this answer. */
const extendToAnswer = (_existing: string | null | undefined, end: string | null) =>
  end && Date.parse(end) < lastAnsweredAt() ? new Date(lastAnsweredAt()).toISOString() : end;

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
  // A stop or line has different data on each service day.
  Stop: { keyFields: ['id', 'date'], fields: replaced('lines', 'badges') },
  Line: { keyFields: ['id', 'date'], fields: { ...replaced('badges'), colors: { merge: mergeMembers } } },
  LineGroup: { keyFields: ['id'] },
  Route: { keyFields: ['id'] },
  // There is only one travel state, whatever id it has.
  TravelState: { keyFields: [], fields: { ...replaced('events'), activeUntil: { merge: extendToAnswer } } },
  RouteResult: { keyFields: ['id'], fields: replaced('steps') },
  WidgetsResult: { fields: replaced('favoriteStopsWidgets', 'favoriteLinesWidgets') },
  FavoriteStopsWidgetResult: { fields: replaced('data') },
  FavoriteLinesWidgetResult: { fields: replaced('data') },
};
