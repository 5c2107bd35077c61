import { widgetsActions, WidgetsReducer, type WidgetsState } from '@/widgets/store';
import { ALL_WIDGET_TYPES } from '@/widgets/widgetTypes';
import { suggestionFor } from './suggestions';

const both = {
  ...WidgetsReducer(undefined, { type: '' }),
  shouldShowDigitalTravelWidgetSuggestion: true,
  shouldShowTicketsWidgetSuggestion: true,
};
const others = ALL_WIDGET_TYPES.filter(type => type !== 'DIGITAL_TRAVEL_WIDGET');
const has = (type: 'DIGITAL_TRAVEL_WIDGET' | 'TICKETS_WIDGET') => [{ id: 'a', type }];

test.each<[string, Partial<WidgetsState>, readonly (typeof ALL_WIDGET_TYPES)[number][], string | undefined]>([
  ['boarding goes first', {}, ALL_WIDGET_TYPES, 'DIGITAL_TRAVEL_WIDGET'],
  ['then the tickets', { hasSeenDigitalTravelWidgetSuggestion: true }, ALL_WIDGET_TYPES, 'TICKETS_WIDGET'],
  ['what is there already', { widgets: has('DIGITAL_TRAVEL_WIDGET') }, ALL_WIDGET_TYPES, 'TICKETS_WIDGET'],
  ['what cannot be shown', {}, others, 'TICKETS_WIDGET'],
  ['one for each start', { shouldShowBannerForCurrentSession: false }, ALL_WIDGET_TYPES, undefined],
])('suggests a widget that fits: %s', (_, changes, available, expected) => {
  expect(suggestionFor({ ...both, ...changes }, available)?.type).toBe(expected);
});

test('an answered suggestion does not come back', () => {
  const suggestion = suggestionFor(both, others)!;
  let state = WidgetsReducer(both, suggestion.setSeen(true));
  state = WidgetsReducer(state, widgetsActions.setShouldShowBannerForCurrentSession(true));
  expect(suggestionFor(state, others)).toBeUndefined();
});
