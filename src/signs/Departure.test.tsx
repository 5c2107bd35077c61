import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import type { StopPassage } from '@/backend/graphqlOperations';
import { UNKNOWN_LINE_OBJECT } from './sampleLines';
import { renderInTheme } from '@/shared/testing/inTheme';
import { preferencesActions } from '@/store/preferences';
import { Departure } from './Departure';

const openRide = jest.fn();
const openSolutions = jest.fn();

const at = (clock: string) => ({ arrival: `${clock}+01:00`, departure: `${clock}+01:00` });

const passage = (fields: Partial<StopPassage> = {}): StopPassage => ({
  __typename: 'StopPassage',
  line: { ...UNKNOWN_LINE_OBJECT, id: '30041', numberPublic: '4', destination: 'Station' },
  serverTime: '2027-01-04T14:00:00+01:00',
  planned: at('2027-01-04T14:05:00'),
  realtime: at('2027-01-04T14:07:00'),
  realtimeStatuses: ['REALTIME', 'LATE'],
  isLastStop: false,
  rideId: 'ride',
  ...fields,
});

const show = (fields?: Partial<StopPassage>) =>
  renderInTheme(
    <Provider store={store}>
      <Departure departure={passage(fields)} onPress={openRide} onSolutionsPress={openSolutions} />
    </Provider>,
  );

const text = (words: string | RegExp) => screen.queryByText(words, { includeHiddenElements: true });

afterEach(() => jest.clearAllMocks());

test.each<[string, Partial<StopPassage>, (string | RegExp)[], string[]]>([
  ['a late one', {}, ['7 min', '14:05', '+2'], []],
  ['hours', { realtime: at('2027-01-04T16:00:00') }, ['2 h'], []],
  ['one that is here', { realtimeStatuses: ['REALTIME', 'ATSTOP', 'NOW'] }, ['Now', 'at stop'], []],
  ['one that has left', { realtimeStatuses: ['REALTIME', 'DEPARTED'] }, ['departed'], ['7 min']],
  ['an untracked one', { realtimeStatuses: ['NO_LIVE_TRACKING'] }, ['14:05', 'No tracking info'], ['+2']],
  ['a cancelled one', { realtimeStatuses: ['CANCELLED', 'REALTIME'] }, ['14:05', 'cancelled'], ['+2']],
  ['the end of a ride', { isLastStop: true }, ['Final stop of this bus'], []],
])('in minutes: %s', (_, fields, shown, hidden) => {
  show(fields);
  shown.forEach(words => expect(text(words)).toBeTruthy());
  hidden.forEach(words => expect(text(words)).toBeNull());
});

test('by the clock, for those who chose it', () => {
  store.dispatch(preferencesActions.setDeparturesInMinutes(false));
  show();
  ['14:05', '+ 2', 'in 7 min'].forEach(words => expect(text(words)).toBeTruthy());
  act(() => void store.dispatch(preferencesActions.setDeparturesInMinutes(true)));
});

test('opens the ride once, however hasty the presses', () => {
  globalThis.countsEveryPress = false;
  show();
  const row = screen.getByRole('button', { name: /^bus 4 to Station/ });
  fireEvent.press(row);
  fireEvent.press(row);
  expect(openRide).toHaveBeenCalledTimes(1);
  expect(openRide).toHaveBeenCalledWith(passage());
});

test('a diversion leads to other stops, not to the ride', () => {
  show({ realtimeStatuses: ['NOT_SERVED'] });
  fireEvent.press(screen.getByRole('button', { name: 'Diversion: view solutions' }));
  expect(openSolutions).toHaveBeenCalledTimes(1);
  expect(openRide).not.toHaveBeenCalled();
});
