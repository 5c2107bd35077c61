import type { RootState } from '@/store/state';
import {
  addRecentLocation,
  addRecentRoute,
  clearRecents,
  getRecentLocations,
  getRecentLocationsAndRoutes,
  getTransfers,
  getWalkDistance,
  removeRecentLocation,
  resetActiveRoute,
  RouteplannerReducer,
  setActiveRoute,
  setCurrentLocationAtRouteActivation,
  setSelectedWalkingDistanceIndex,
  type RouteplannerState,
} from './store';
import type { ActiveRoute, RecentRoute, RouteplannerLocation } from './types';

const start = RouteplannerReducer(undefined, { type: 'BOOT' });
const run = (state: RouteplannerState, ...actions: Parameters<typeof RouteplannerReducer>[1][]) =>
  actions.reduce((before, action) => {
    jest.advanceTimersByTime(1000);
    return RouteplannerReducer(before, action);
  }, state);
const inState = (routeplanner: RouteplannerState) => ({ routeplanner }) as RootState;

const place = (id: string, latitude: number, more?: Partial<RouteplannerLocation>): RouteplannerLocation => ({
  id,
  isCurrentLocation: false,
  textValue: id,
  location: { latitude, longitude: 4 },
  ...more,
});
const route = (id: string, from: number, to: number) =>
  ({
    id,
    departure: { isCurrentLocation: false, location: { latitude: from, longitude: 4 } },
    arrival: { isCurrentLocation: false, location: { latitude: to, longitude: 4 } },
  }) as RecentRoute;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('recents stand newest first, the same place or journey once', () => {
  const state = run(
    start,
    addRecentLocation(place('market', 51)),
    addRecentRoute(route('there', 51, 52)),
    addRecentLocation(place('station', 52)),
    addRecentRoute(route('back', 52, 51)),
    addRecentLocation(place('market square', 51)),
    addRecentRoute(route('there again', 51, 52)),
  );
  const entries = getRecentLocationsAndRoutes(inState(state));
  expect(entries.map(({ data }) => data.id)).toEqual(['there again', 'market square', 'back', 'station']);
  expect(getRecentLocations(inState(state))).toBe(getRecentLocations(inState({ ...state })));

  const fewer = run(state, removeRecentLocation(place('station', 0)));
  expect(fewer.recentSearches.map(({ id }) => id)).toEqual(['market square']);
  expect(run(state, clearRecents())).toMatchObject({ recentSearches: [], recentRoutes: [] });
});

test('what earlier versions stored without a time or a position', () => {
  const recentSearches = [
    place('old', 51),
    place('nowhere', 0),
    place('older', 52, { location: undefined }),
    place('new', 53, { createdAt: 5 }),
  ];
  const state = inState({ ...start, recentSearches, recentRoutes: [route('journey', 51, 52)] });
  expect(getRecentLocations(state).map(({ id }) => id)).toEqual(['new', 'old']);
  expect(getRecentLocationsAndRoutes(state).map(({ data }) => data.id)).toEqual([
    'new',
    'old',
    'nowhere',
    'older',
    'journey',
  ]);
});

test('damaged recents are left out, and break no new search', () => {
  const whole = { ...route('journey', 51, 52), transports: [] };
  const saved = {
    ...start,
    recentSearches: [{}, place('market', 51)] as RouteplannerLocation[],
    recentRoutes: [{}, { ...whole, arrival: undefined }, whole] as RecentRoute[],
  };
  const { recentSearches, recentRoutes } = run(
    saved,
    { type: 'BOOT' },
    addRecentRoute(route('back', 52, 51)),
  );
  expect([recentSearches, recentRoutes].map(list => list.map(({ id }) => id))).toEqual([
    ['market'],
    ['journey', 'back'],
  ]);
});

test.each([
  [0, 0],
  [1, 1],
  [2, 1],
  [3, 2],
  [4, 2],
  [5, 4],
  [6, 5],
  [7, 6],
  [8, 7],
  [undefined as never, 6],
])(
  'the choice %s in the earlier table of distances becomes %s, once',
  (selectedWalkingDistanceIndex, index) => {
    const saved = { ...start, migratedWalkingDistanceIndex: false, selectedWalkingDistanceIndex };
    const migrated = run(saved, { type: 'BOOT' });
    expect(migrated.selectedWalkingDistanceIndexV2).toBe(index);
    const chosen = run(migrated, setSelectedWalkingDistanceIndex(3));
    expect(run(chosen, { type: 'BOOT' }, { type: 'LOG_OUT' })).toEqual(chosen);
  },
);

test('the widest choices are read as numbers', () => {
  expect(getTransfers(inState(start))).toBe(5);
  expect(getWalkDistance(inState(start))).toBe(2000);
  expect(getWalkDistance(inState(run(start, setSelectedWalkingDistanceIndex(7))))).toBe(2500);
});

test('where a journey was started outlives it', () => {
  const currentLocationAtRouteActivation = { type: 'Coordinate', lt: 51, ln: 4 } as const;
  const followed = run(
    start,
    setActiveRoute({ showDay: false } as ActiveRoute),
    setCurrentLocationAtRouteActivation(currentLocationAtRouteActivation),
  );
  expect(followed.activeRouteV2).toBeDefined();
  expect(run(followed, resetActiveRoute())).toEqual({ ...start, currentLocationAtRouteActivation });
});
