import { fireEvent, screen } from '@testing-library/react-native';
import type { LinePassage, LineTimetableRow } from '@/backend/graphqlOperations';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { renderInTheme } from '@/shared/testing/inTheme';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { TimetableGrid } from './TimetableGrid';

const [openStop, openRide] = [jest.fn(), jest.fn()];

const passage = (rideId: string, departureText: string, more: Partial<LinePassage> = {}): LinePassage => ({
  __typename: 'LinePassage',
  rideId,
  departureText,
  planned: { arrival: '2027-01-04T08:00:00Z' },
  ...more,
});
const row: LineTimetableRow = {
  stopId: '303011',
  stopName: 'Market',
  isServed: true,
  greyedOutPassageIndices: [],
  columns: [
    { __typename: 'LineTimetableMidnightSeparator', label: { nl: 'di 5', en: 'Tue 5' } },
    passage('first', '09:00', { realtimeStatuses: ['CANCELLED'] }),
    passage('second', '09:10', { planned: null }),
  ],
};

const show = (screenReaderEnabled = false) =>
  renderInTheme(
    <AccessibilityContext value={{ screenReaderEnabled }}>
      <TimetableGrid
        line={{ ...UNKNOWN_LINE_OBJECT, id: '30121' }}
        rows={[row, { ...row, columns: [] }]}
        onPressStop={openStop}
        onPressRide={openRide}
      />
    </AccessibilityContext>,
  );

const ride = { lineId: '30121', stopId: '303011' };

afterEach(() => jest.clearAllMocks());

test('a time opens its ride, a name its stop, a midnight nothing', () => {
  show();
  fireEvent.press(screen.getByText('09:10'));
  fireEvent.press(screen.getByText('Tue 5'));
  fireEvent.press(screen.getAllByRole('button', { name: 'Stop Market' })[0]!);
  expect(openRide.mock.calls).toEqual([[{ ...ride, rideId: 'second', planned: null }]]);
  expect(openStop.mock.calls).toEqual([[{ id: '303011' }]]);
});

test('a screen reader reads a row as one and opens its first ride', () => {
  show(true);
  const [departures, none] = ['The bus leaves here at 09:10', 'No buses leave stop Market'].map(label =>
    screen.getByLabelText(label),
  );
  fireEvent(departures!, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
  fireEvent(none!, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
  expect(openRide.mock.calls).toEqual([
    [{ ...ride, rideId: 'first', planned: { arrival: '2027-01-04T08:00:00Z' } }],
  ]);
});
