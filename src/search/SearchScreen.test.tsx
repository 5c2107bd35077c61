import { act, fireEvent, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { getConfig, getConsentPermissionConfig } from '@/config/remoteConfig';
import type { ScreenProps } from '@/navigation/navigation';
import { ModalManagerProvider } from '@/shared/ModalManager';
import type { SheetIndex, SheetProps } from '@/shared/Sheet';
import { renderInTheme } from '@/shared/testing/inTheme';
import { SAMPLE_STOP } from '@/signs/sampleStop';
import { consentsActions } from '@/store/consents';
import { preferencesActions } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { SearchResult } from './SearchResult';
import { SearchScreen } from './SearchScreen';

const mockNavigate = jest.fn();
const mockQuery = jest.fn();
const mockFavorite = jest.fn();
jest.mock('@/navigation/navigation', () => ({ useNavigate: () => mockNavigate }));
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/backend/apollo', () => ({ getApolloClient: () => ({ query: mockQuery }) }));
jest.mock('@/profile/favoriteIds', () => ({
  useIsMarkedFavorite: () => false,
  useFavoriteIds: () => new Set(),
}));
jest.mock('@/profile/useFavoriteStop', () => ({
  useFavoriteStop: () => ({ isFavorite: false, loading: false, onFavoritePress: mockFavorite }),
}));
jest.mock('@/store/location', () => ({
  getLocation: async () => ({ latitude: 50.85, longitude: 4.35 }),
  getLocationSoon: async () => ({ latitude: 50.85, longitude: 4.35 }),
}));
jest.mock('@/device/network', () => ({
  NetworkCheck: { getCurrentState: async () => true, addListener: () => () => {} },
}));
jest.mock('@/shared/Picture', () => ({ Picture: () => null }));
jest.mock('./map/SearchMap', () => ({ SearchMap: () => null }));
const mockSnap = jest.fn();
jest.mock('@/shared/PanelSheet', () => {
  const { createElement, Fragment, useImperativeHandle } = jest.requireActual('react');
  const PanelSheet = ({ ref, renderHandle, onChange, children }: SheetProps) => {
    useImperativeHandle(ref, () => ({
      snapToIndex: (index: number) => {
        mockSnap(index);
        onChange?.(index);
      },
    }));
    return createElement(Fragment, null, renderHandle?.({ value: 0 } as SheetIndex), children);
  };
  return { PanelSheet };
});

const stopOf = (id: string, name: string) => ({ ...SAMPLE_STOP, __typename: 'Stop' as const, id, name });
const market = stopOf('303011', 'Market');
const station = stopOf('303022', 'Station');

const events = () => jest.mocked(logEvent).mock.calls.map(([name]) => name);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockQuery.mockImplementation(async ({ variables: { input } }) => ({
    data: 'query' in input ? { search: [market] } : { nearbyStops: [station] },
  }));
});
afterEach(() => jest.useRealTimers());

const setParams = jest.fn();
let leaveTab = () => {};
const tab = {
  addListener: (_: 'blur', listener: () => void) => {
    leaveTab = listener;
    return () => {};
  },
};
const screenWith = (params?: ScreenProps<'Search'>['route']['params']) => (
  <Provider store={store}>
    <ModalManagerProvider>
      <SearchScreen
        route={{ key: 'search', name: 'Search', params }}
        navigation={{ setParams, getParent: () => tab } as unknown as ScreenProps<'Search'>['navigation']}
      />
    </ModalManagerProvider>
  </Provider>
);

const allowLocation = () => {
  const [id = ''] = getConsentPermissionConfig(getConfig()).locationConsentIds;
  const words = { nl: '', fr: '', en: '' };
  const consent = { id, name: words, description: words, status: 'GIVEN' as const };
  store.dispatch(consentsActions._setConsents({ data: [consent] }));
  store.dispatch(preferencesActions.setHasLocationPermission(true));
  store.dispatch(preferencesActions.setLocationPermissionPopupShown(true));
  store.dispatch(preferencesActions.setIsLocationEnabled(true));
};

test('lists the stops around, finds others, and remembers what was opened', async () => {
  allowLocation();
  renderInTheme(screenWith());
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.getByRole('button', { name: /^Stop Station/ })).toBeTruthy();

  const field = screen.getByLabelText('Search for a stop or line');
  fireEvent(field, 'focus');
  expect(screen.queryByText('Nearby stops')).toBeNull();
  fireEvent.changeText(field, 'mar');
  expect(screen.getByLabelText('Loading the results')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(300));
  fireEvent.press(screen.getByRole('button', { name: /^Stop Market/ }));
  expect(mockNavigate).toHaveBeenCalledWith('Stop', { halteNummer: market.id, stop: market });
  await act(() => jest.advanceTimersByTimeAsync(1000));

  fireEvent.changeText(field, '');
  expect(screen.getByText('Recent searches')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: /^Stop Market/ }));
  expect(events()).toEqual(['PRESS_SEARCH_FIELD', 'SEARCH', 'PRESS_SEARCH_RESULT', 'PRESS_RECENT_IN_SEARCH']);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  fireEvent.press(screen.getByRole('button', { name: 'Clear Market' }));
  expect(screen.getByText('You can search for stops and lines here.')).toBeTruthy();
});

test('whoever comes for the stops around finds their list raised over the map, until the tab is left', async () => {
  allowLocation();
  const { rerender } = renderInTheme(screenWith());
  fireEvent(screen.getByLabelText('Search for a stop or line'), 'focus');
  expect(screen.queryByText('Nearby stops')).toBeNull();

  rerender(screenWith({ focusResults: false, openNearbyStopsPanel: true }));
  expect(screen.getByText('Nearby stops')).toBeTruthy();
  expect(mockSnap).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(750));
  expect(mockSnap.mock.calls).toEqual([[2]]);

  const [[cleared]] = setParams.mock.calls;
  expect(Object.values(cleared)).toEqual([undefined, undefined, undefined]);
  rerender(screenWith(cleared));
  await act(() => jest.advanceTimersByTimeAsync(750));
  expect(mockSnap).toHaveBeenCalledTimes(1);
  act(() => leaveTab());
  expect(mockSnap.mock.calls).toEqual([[2], [1]]);
});

test('a result can be marked as a favorite instead of opened', () => {
  const result = { type: 'search', data: market } as const;
  renderInTheme(
    <Provider store={store}>
      <SearchResult favoriteMode result={result} query="mar" />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: /^Add favourite stop: Stop Market/ }));
  expect(mockFavorite).toHaveBeenCalledWith(market, 'PRESS_FAVORITE_STOP_ADD_MODAL');
  expect(mockNavigate).not.toHaveBeenCalled();
});
