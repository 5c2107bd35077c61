import type { WidgetsQuery } from '@/backend/graphqlOperations';
import type { WidgetConfig } from '@/widgets/widgetTypes';
import { greetingAt } from './header/greeting';
import { homeContentOf } from './content/homeContent';
import { isReportDue, reportOf } from './content/widgetReport';
import { amountOf, widgetState } from './widgets/favoriteWidgetConfig';
import { settle, widgetsToShow } from './widgets/shownWidgets';

test.each([
  [3, 'good_evening'],
  [4, 'good_morning'],
  [11, 'good_morning'],
  [12, 'good_afternoon'],
  [17, 'good_afternoon'],
  [18, 'good_evening'],
])('at %i it says %s', (hour, greeting) => {
  expect(greetingAt(hour)).toBe(greeting);
});

const calm = { loading: false, error: false, lastSyncedAt: 1 };
test.each`
  when                                   | state                                                | content
  ${'the account was never asked'}       | ${{ ...calm, lastSyncedAt: undefined }}              | ${'skeletons'}
  ${'everything is asked anew'}          | ${{ ...calm, loading: true, data: [1] }}             | ${'skeletons'}
  ${'the first exchange failed'}         | ${{ ...calm, error: true, lastSyncedAt: undefined }} | ${'error'}
  ${'an answer failed, with widgets'}    | ${{ ...calm, error: true, data: [1] }}               | ${'widgets'}
  ${'an answer failed, without widgets'} | ${{ ...calm, error: true }}                          | ${'error'}
  ${'the traveller removed all'}         | ${{ ...calm, data: [] }}                             | ${'empty'}
  ${'the account holds no list'}         | ${calm}                                              | ${'empty'}
`('shows $content when $when', ({ state, content }) => {
  expect(homeContentOf(state)).toBe(content);
});

const error = 'GENERIC_ERROR';
test.each`
  result                        | keepsItems | body
  ${{ data: [1], error }}       | ${true}    | ${'cards'}
  ${{ data: [1], error }}       | ${false}   | ${'failed'}
  ${{ data: [], error }}        | ${true}    | ${'failed'}
  ${{ error: 'NOT_LOGGED_IN' }} | ${false}   | ${'notSignedIn'}
  ${{ data: null }}             | ${false}   | ${'empty'}
`('a widget shows $body for $result', ({ result, keepsItems, body }) => {
  expect(widgetState(result, keepsItems)).toBe(body);
});

test('a widget shows 3 items unless told otherwise, and 9 stands for all', () => {
  expect([undefined, 8, 9].map(count => amountOf(count))).toEqual([3, 8, Infinity]);
});

const stops = (id: string): WidgetConfig => ({ id, type: 'FAVORITE_STOPS_WIDGET', numberOfStops: 9 });
const tickets: WidgetConfig = { id: 't', type: 'TICKETS_WIDGET' };
const boarding: WidgetConfig = { id: 'd', type: 'DIGITAL_TRAVEL_WIDGET' };

test('widgets come in the order of the home screen, each with its own answer', () => {
  const result = (id: string) => ({ id, type: 'any' });
  const answer = {
    favoriteStopsWidgets: [result('a'), result('b'), result('t')],
    ticketsWidgets: [result('t')],
    digitalTravelWidgets: [result('d')],
  } as NonNullable<WidgetsQuery['widgets']>;
  const unknown = { id: 'x', type: 'LATER_WIDGET' } as never;
  const configs = [stops('b'), boarding, unknown, tickets, stops('new'), stops('a')];
  const widgets = widgetsToShow(configs, answer, ['FAVORITE_STOPS_WIDGET', 'TICKETS_WIDGET']);
  const shown = (isLoading: boolean, hasFailed: boolean) =>
    settle(widgets, { isLoading, hasFailed }).map(({ config, result }) => [config.id, result?.id]);
  const [first, second, last] = ['b', 't', 'a'].map(id => [id, id]);
  expect(shown(false, false)).toEqual([first, second, last]);
  expect(shown(true, false)).toEqual([first, second, ['new', undefined], last]);
  expect(shown(false, true)).toEqual([first, second, ['new', 'new'], last]);
});

test('the daily report counts favorites and names every stored widget', () => {
  expect(reportOf({ stops: [{ id: '1' }] as never }, [stops('a'), boarding])).toEqual({
    profile_stops_count: 1,
    profile_lines_count: 0,
    profile_routes_count: 0,
    profile_locations_count: 0,
    favorite_stops_widget: true,
    widget_stops_count: 9,
    widget_stops_visualisation: undefined,
    digital_travel_widget: true,
  });
  const day = 86_400_000;
  expect([isReportDue(0, day), isReportDue(0, day + 1)]).toEqual([false, true]);
});
