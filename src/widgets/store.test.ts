import type { RootState } from '@/store/state';
import {
  widgetsActions,
  widgetsSelectors,
  WidgetsReducer,
  type WidgetConfig,
  type WidgetsState,
} from './store';

const { createWidget, updateWidget, deleteWidget, setWidgets, applySyncResult } = widgetsActions;
const START = new Date('2027-01-04T09:00:00Z').getTime();

const stops: WidgetConfig = { id: 'a', type: 'FAVORITE_STOPS_WIDGET', visualisation: 'LIST' };
const lines: WidgetConfig = { id: 'b', type: 'FAVORITE_LINES_WIDGET', numberOfLines: 2 };

const first = WidgetsReducer(undefined, { type: '' });
const arranged: WidgetsState = { ...first, widgets: [stops], lastUpdatedAt: 1 };

beforeEach(() => {
  jest.useFakeTimers({ now: START });
  jest.spyOn(console, 'error').mockReturnValue();
});
afterEach(() => jest.useRealTimers());

test.each`
  change                      | state       | action                                                | widgets
  ${'the first one'}          | ${first}    | ${createWidget({ config: stops, position: 'first' })} | ${[stops]}
  ${'one more'}               | ${arranged} | ${createWidget({ config: lines })}                    | ${[stops, lines]}
  ${'one in front'}           | ${arranged} | ${createWidget({ config: lines, position: 'first' })} | ${[lines, stops]}
  ${'a field'}                | ${arranged} | ${updateWidget({ ...stops, numberOfStops: 9 })}       | ${[{ ...stops, numberOfStops: 9 }]}
  ${'the order'}              | ${arranged} | ${setWidgets([lines, stops])}                         | ${[lines, stops]}
  ${'one less'}               | ${arranged} | ${deleteWidget('a')}                                  | ${[]}
  ${'none, but it was asked'} | ${first}    | ${deleteWidget('a')}                                  | ${undefined}
`('the traveller changes $change', ({ state, action, widgets }) => {
  expect(WidgetsReducer(state, action)).toMatchObject({ widgets, lastUpdatedAt: START });
});

test.each`
  what                             | action
  ${'a widget that exists'}        | ${createWidget({ config: stops })}
  ${'a change of an unknown one'}  | ${updateWidget(lines)}
  ${'a change of its type'}        | ${updateWidget({ ...lines, id: 'a' })}
  ${'an answer that is no JSON'}   | ${applySyncResult('<html>')}
  ${'an answer without records'}   | ${applySyncResult('{"widgets":[null]}')}
  ${'an answer that is no list'}   | ${applySyncResult('{"widgets":{"id":"a"}}')}
  ${'an answer that is no record'} | ${applySyncResult('[]')}
`('$what changes nothing', ({ action }) => {
  expect(WidgetsReducer(arranged, action)).toBe(arranged);
});

test('the answer of the server replaces list and time, if it holds a list', () => {
  const answer = applySyncResult(JSON.stringify({ widgets: [lines], lastUpdatedAt: 7 }));
  const taken = { widgets: [lines], lastUpdatedAt: 7, lastSyncedAt: START };
  expect(WidgetsReducer(arranged, answer)).toMatchObject(taken);
  const kept = { ...arranged, lastSyncedAt: START };
  expect(WidgetsReducer(arranged, applySyncResult('{}'))).toEqual(kept);
  // A list that was lost on the phone wasn't removed by the traveller.
  const lost = { ...arranged, widgets: undefined, baseWidgets: [lines] };
  expect(WidgetsReducer(lost, answer)).toMatchObject(taken);
});

test('an equal list stays the same array, so that no dragging ends', () => {
  const state = { ...arranged, widgets: [lines] };
  const answer = applySyncResult(JSON.stringify({ widgets: [lines], lastUpdatedAt: 7 }));
  expect(WidgetsReducer(state, answer).widgets).toBe(state.widgets);
});

test('a start fills in missing counts and ends following; a sign-out leaves nothing', () => {
  const vehicle = { line: {}, tripId: 't', vehicleNumber: '1234' } as never;
  const following = WidgetsReducer(
    { ...arranged, widgets: [stops, { ...stops, id: 'c', visualisation: 'CAROUSEL' }, lines] },
    widgetsActions.setFollowYourRideWidgetBeacon(vehicle),
  );
  expect(following.followYourRideWidgetBeacon?.startedAtEpoch).toBe(START);
  const started = WidgetsReducer(following, { type: 'BOOT' });
  expect(started.followYourRideWidgetBeacon).toBeUndefined();
  expect(started.lastUpdatedAt).toBe(1);
  expect(started.widgets?.map(widget => widget.numberOfStops ?? widget.numberOfLines)).toEqual([6, 3, 2]);
  expect(WidgetsReducer(started, { type: 'LOG_OUT' })).toEqual(first);
});

test('the home screen gets the same list until something changes', () => {
  const preferences = { featureTogglesV2: {} };
  const read = (widgets: WidgetsState) =>
    widgetsSelectors.getWidgetConfigs({ widgets, preferences } as unknown as RootState);
  expect(read(first)).toBeUndefined();
  expect(read(arranged)).toEqual([{ ...stops, includePassages: true }]);
  expect(read({ ...arranged, isSyncing: true })).toBe(read(arranged));
});
