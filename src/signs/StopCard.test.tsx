import { fireEvent, screen } from '@testing-library/react-native';
import { useState, type ReactElement } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import type { StopPassage } from '@/backend/graphqlOperations';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { Button } from '@/shared/Button';
import { renderInTheme } from '@/shared/testing/inTheme';
import { logEvent } from '@/telemetry/analytics';
import { UNKNOWN_LINE_OBJECT } from './sampleLines';
import { SAMPLE_STOP } from './sampleStop';
import { StopCard } from './StopCard';

const open = jest.fn();
const mockPassages = jest.fn();
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/profile/favoriteIds', () => ({
  useIsMarkedFavorite: (kind: string) => kind === 'stops',
  useFavoriteIds: () => new Set(),
}));
jest.mock('./StopPassages', () => ({ useStopPassages: (options: unknown) => mockPassages(options) }));

const line = { ...UNKNOWN_LINE_OBJECT, numberPublic: '4' };
const stop = { ...SAMPLE_STOP, id: '303011', name: 'Market', lines: [line], distance: 0 };
const departure: StopPassage = {
  __typename: 'StopPassage',
  line: { ...line, numberPublic: '9' },
  serverTime: '2027-01-04T14:00:00+01:00',
  planned: { departure: '2027-01-04T14:05:00+01:00' },
  realtimeStatuses: ['REALTIME'],
  isLastStop: false,
  rideId: 'ride',
};

const show = (card: ReactElement, screenReaderEnabled = false) =>
  renderInTheme(
    <Provider store={store}>
      <AccessibilityContext value={{ screenReaderEnabled }}>{card}</AccessibilityContext>
    </Provider>,
  );

/** Changes the card's callbacks, as when it moves to another place in its list. */
const MovableCard = ({ places }: { places: (() => void)[] }) => {
  const [place, setPlace] = useState(0);
  return (
    <>
      <StopCard isEditing stop={stop} onPress={open} onIncrement={() => places[place]?.()} />
      <Button text="Move" onPress={() => setPlace(1)} />
    </>
  );
};

afterEach(() => jest.clearAllMocks());

test('opens its stop and tells of a favorite in a nearby list twice', () => {
  show(<StopCard isNearby showDistance stop={stop} onPress={open} />);
  expect(screen.getByText(/Near/)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: /^Stop Market/ }));
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['PRESS_STOP_VRDN', { stopId: '303011' }],
    ['PRESS_NEARBY_STOP_VRDN', { stopId: '303011' }],
  ]);
  expect(open).toHaveBeenCalledWith(stop);
  expect(mockPassages).toHaveBeenCalledWith({ stopId: '303011', disabled: true });
});

test('can be moved and removed instead of opened', () => {
  const [up, down, remove] = [jest.fn(), jest.fn(), jest.fn()];
  show(
    <StopCard
      isEditing
      stop={stop}
      onPress={open}
      onIncrement={up}
      onDecrement={down}
      onRemoveStop={remove}
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: /^Stop Market/ }));
  expect(open).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Move Market 1 place higher' }));
  fireEvent.press(screen.getByRole('button', { name: 'Move Market 1 place lower' }));
  fireEvent.press(screen.getByRole('button', { name: 'Remove stop Market' }));
  [up, down, remove].forEach(press => expect(press).toHaveBeenCalledTimes(1));
});

test('moves from the place where it stands now', () => {
  const places = [jest.fn(), jest.fn()];
  show(<MovableCard places={places} />);
  fireEvent.press(screen.getByText('Move'));
  fireEvent.press(screen.getByRole('button', { name: 'Move Market 1 place higher' }));
  expect(places.map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

test('shows the next departures instead of the lines, or that there are none', () => {
  mockPassages.mockReturnValue([departure]);
  const { unmount } = show(<StopCard showPassages stop={stop} onPress={open} />);
  expect(mockPassages).toHaveBeenCalledWith({ stopId: '303011', disabled: false });
  expect(screen.getByText('5 min')).toBeTruthy();
  expect(screen.queryByText('4')).toBeNull();
  unmount();

  mockPassages.mockReturnValue([]);
  show(<StopCard showPassages stop={stop} onPress={open} />);
  expect(screen.getByText('No service (anymore) today')).toBeTruthy();
});

test.each([
  ['gone', true, 1],
  ['served as ever', false, 0],
])('the compact form has badges only for a stop that is gone: %s', (_, isRemoved, count) => {
  const label = { en: 'Told by a badge', fr: '', nl: '' };
  const badges = [{ label, accessibilityLabel: label, badgeType: 'RED' as const }];
  show(<StopCard showAsWidget stop={{ ...stop, isRemoved, badges }} onPress={open} />);
  expect(screen.queryAllByText('Told by a badge')).toHaveLength(count);
});

test('gives a screen reader the departures apart, and says none only if there are none', () => {
  mockPassages.mockReturnValue(undefined);
  const { unmount } = show(<StopCard showPassages stop={stop} onPress={open} />, true);
  expect(screen.getByRole('button', { name: 'Please wait' })).toBeTruthy();
  unmount();

  mockPassages.mockReturnValue([departure]);
  show(<StopCard showPassages stop={stop} onPress={open} />, true);
  expect(screen.getByRole('button', { name: /^Next service at stop Market is bus 9/ })).toBeTruthy();
});
