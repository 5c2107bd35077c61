import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { ThemeProvider } from 'styled-components/native';
import { light } from '@/shared/theme';
import { en } from '@/utils/texts/en';
import { setTexts } from '@/utils/translate';
import { RecentsFavorites } from './RecentsFavorites';
import { addRecentLocation, addRecentRoute, RouteplannerReducer } from '../store';
import type { RecentRoute, RouteplannerLocation } from '../types';

jest.mock('@/profile/favoriteIds', () => ({ useIsFavoritePlace: () => false }));

const place = (id: string, latitude: number): RouteplannerLocation => ({
  id,
  textValue: `${id}, Waterstad`,
  isCurrentLocation: false,
  location: { latitude, longitude: 4 },
});
const toMarket = {
  id: 'r',
  departure: { isCurrentLocation: true, title: 'current_location' },
  arrival: { isCurrentLocation: false, title: 'Markt', location: { latitude: 51, longitude: 4 } },
  transports: ['BUS', 'BIKE'],
} as RecentRoute;

const onPlace = jest.fn();
const onRoute = jest.fn();
const show = () => {
  setTexts('en', en);
  jest.useFakeTimers();
  const store = createStore(combineReducers({ routeplanner: RouteplannerReducer }));
  for (const action of [
    addRecentRoute(toMarket),
    addRecentLocation(place('Kade', 51)),
    addRecentLocation(place('Kade', 52)),
  ]) {
    store.dispatch(action);
    jest.advanceTimersByTime(1000);
  }
  render(
    <Provider store={store}>
      <ThemeProvider theme={light}>
        <RecentsFavorites
          currentInputType="ARRIVAL"
          onRecentOrFavoriteLocationSelected={onPlace}
          onRecentRouteSelected={onRoute}
          Favorites={() => <Text>My places</Text>}
        />
      </ThemeProvider>
    </Provider>,
  );
  return () => store.getState().routeplanner;
};
afterEach(() => jest.useRealTimers());

const press = (name: string) => {
  act(() => void jest.advanceTimersByTime(1000));
  fireEvent.press(screen.getAllByLabelText(name)[0]!);
};

test('a recent place or journey is chosen by a press', () => {
  const stored = show();
  expect(screen.getAllByHintText('Double tap to use this Location as Destination')).toHaveLength(2);
  press('Select Kade, Waterstad');
  expect(onPlace).toHaveBeenCalledWith(expect.objectContaining({ title: 'Kade, Waterstad' }));
  const createdAt = stored().recentRoutes[0]!.createdAt!;
  press('Route with departure Current location and destination Markt. Means of transport: bus,own bicycle');
  expect(onRoute).toHaveBeenCalledWith(expect.objectContaining({ id: 'r' }));
  expect(stored().recentRoutes[0]!.createdAt).toBeGreaterThan(createdAt);
});

test('all recents are removed at once, and the chosen list is remembered', () => {
  const stored = show();
  press('Clear all');
  expect(stored()).toMatchObject({ recentSearches: [], recentRoutes: [] });
  expect(screen.getByText(/it will appear here/)).toBeTruthy();
  expect(screen.queryByLabelText('Clear all')).toBeNull();
  press('Favourites');
  expect(screen.getByText('My places')).toBeTruthy();
  expect(stored().lastSelectedTab).toBe('FAVORITES');
});
