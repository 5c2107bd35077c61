import { ApolloError } from '@apollo/client/errors';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import type { RidePassage, RidesTimetable } from '@/backend/graphqlOperations';
import { renderInTheme } from '@/shared/testing/inTheme';
import { SAMPLE_STOP } from '@/signs/sampleStop';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { RidePanel } from './RidePanel';

jest.mock('@/navigation/navigation', () => ({ useNavigate: jest.fn() }));
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/shared/Picture', () => ({ Picture: () => null }));
jest.mock('@/shared/useNetworkInfo', () => ({ useNetworkInfo: () => ({ isConnected: true }) }));

const planned = { departure: '2027-01-05T08:10:00+01:00' };
const passages: RidePassage[] = ['Market', 'Station', 'Harbour'].map((name, index) => ({
  stop: { ...SAMPLE_STOP, id: name, name },
  planned,
  realtime: planned,
  realtimeStatuses: ['REALTIME'],
  isHighlighted: index === 1,
  visitNr: 1,
}));
const line = { ...UNKNOWN_LINE_OBJECT, numberPublic: '4', travelType: 'tram' as const };
const ride: RidesTimetable = { hasNoLiveTracking: false, isRideCancelled: false, passages };

const show = (props: Partial<ComponentProps<typeof RidePanel>>) => {
  const calls = {
    onRecenterMap: jest.fn(),
    onRefresh: jest.fn(),
    onBack: jest.fn(),
    onPressStop: jest.fn(),
    onPressLine: jest.fn(),
    onPressTimetable: jest.fn(),
  };
  renderInTheme(
    <Provider store={store}>
      <RidePanel
        line={line}
        ride={ride}
        content="timetable"
        isLoading={false}
        showRecenterButton
        onPanelStateChanged={() => {}}
        {...calls}
        {...props}
      />
    </Provider>,
  );
  return calls;
};

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('lists the stops, each a way to it, and marks the next one', () => {
  const { onRecenterMap, onPressStop } = show({});
  expect(screen.getByTestId('next-stop')).toHaveTextContent(/Station/);
  press(/Harbour/);
  expect(onPressStop).toHaveBeenCalledWith(passages[2]!.stop);
  press('Follow your ride');
  expect(onRecenterMap).toHaveBeenCalled();
});

test('says of every stop that was passed since the last answer that the vehicle has left', () => {
  const left = passages.map((passage): RidePassage => ({
    ...passage,
    realtimeStatuses: ['REALTIME', 'DEPARTED'],
  }));
  show({ ride: { ...ride, passages: left } });
  // The first stop was passed before, and says nothing.
  expect(screen.getAllByText('→ departed')).toHaveLength(2);
});

test('says why the vehicle cannot be seen, but not for a cancelled ride', () => {
  show({ bannerType: 'no-location' });
  expect(screen.getByText('Location of tram not available')).toBeTruthy();
  screen.unmount();
  show({ bannerType: 'no-location', ride: { ...ride, isRideCancelled: true } });
  expect(screen.queryByText('Location of tram not available')).toBeNull();
  expect(screen.getByText('cancelled')).toBeTruthy();
});

test('leads back from a ride that is over, and tries again after any other failure', () => {
  const over = { message: '', extensions: { code: 'TRIP_NOT_FOUND' } };
  const { onBack } = show({
    ride: null,
    content: 'failed',
    error: new ApolloError({ graphQLErrors: [over] }),
  });
  press('Back');
  expect(onBack).toHaveBeenCalled();
  screen.unmount();
  const { onRefresh } = show({ ride: null, content: 'failed', error: new Error('late') });
  press('Try Again');
  expect(onRefresh).toHaveBeenCalledWith('ERROR_STATE_REFRESH_BUTTON');
});
