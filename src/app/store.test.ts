import { waitFor } from '@testing-library/react-native';
import type * as StoreRef from '@/store/storeRef';
import type * as Store from './store';

type Stored = Record<string, unknown>;

let mockLeave: () => void;
jest.mock('@/device/appState', () => ({
  addAppStateListener: (leave: () => void) => void (mockLeave = leave),
}));

const mockEarlier = jest.fn<Promise<string | null>, [string]>();
let mockSaved = new Map<string, string>();
jest.mock('@/device/storage', () => {
  // Each start has its own storage, also for late writes.
  const saved = mockSaved;
  return {
    MMKVStorage: { getString: () => undefined, getBoolean: () => undefined, set: () => undefined },
    earlierStorage: { getItem: (key: string) => mockEarlier(key) },
    mmkvStorage: {
      getItem: async (key: string) => saved.get(key),
      setItem: async (key: string, value: string) => Boolean(saved.set(key, value)),
      removeItem: async (key: string) => void saved.delete(key),
    },
  };
});

const saved = (state: Stored) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(state).map(([key, slice]) => [key, JSON.stringify(slice)])),
  );

const start = async () => {
  jest.resetModules();
  const { persistor, store } = require('./store') as typeof Store;
  await new Promise<void>(resolve => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  return store;
};

const pauseForSaving = () => new Promise(resolve => setTimeout(resolve, 50));

beforeEach(() => {
  mockSaved = new Map();
  mockEarlier.mockReset().mockResolvedValue(null);
});

test('the slices that phones have saved keep their names and their order', async () => {
  const { getState } = await start();
  const known = [
    'preferences',
    'geofencing',
    'search',
    'device',
    'consents',
    'identity',
    'whatsNew',
    'routeplanner',
    'more',
    'products',
    'bluetooth',
    'followYourRide',
    'stop',
    'line',
    'widgets',
  ];
  expect(Object.keys(getState()).filter(key => known.includes(key))).toEqual(known);
});

test('a saved field wins whole, a field that it lacks keeps its first value', async () => {
  const featureToggles = { mopinion: { id: 'mopinion' } };
  mockSaved.set('persist:ravelo', saved({ preferences: { currentLanguage: 'fr', featureToggles } }));
  const { preferences, stop } = (await start()).getState();
  expect(preferences).toMatchObject({ currentLanguage: 'fr', themeSetting: 'auto' });
  expect(preferences.featureToggles).toEqual(featureToggles);
  expect(stop).toEqual({ seenStopAnnouncements: [] });
  expect(mockEarlier).not.toHaveBeenCalled();
});

test('what is saved in a form that no screen could work with gives way to its first value', async () => {
  const preferences = {
    currentLanguage: 7,
    featureToggles: null,
    themeSetting: 'dark',
    departureAlertTime: null,
  };
  mockSaved.set(
    'persist:ravelo',
    saved({ preferences, widgets: 'none', stop: { seenStopAnnouncements: {} } }),
  );
  const state = (await start()).getState();
  expect(state.preferences).toMatchObject({
    currentLanguage: 'en',
    featureToggles: {},
    themeSetting: 'dark',
    departureAlertTime: null,
  });
  expect(state.widgets).toBeInstanceOf(Object);
  expect(state.stop).toEqual({ seenStopAnnouncements: [] });
});

test.each`
  slice             | field                            | good
  ${'search'}       | ${'bffRecentStates'}             | ${{ id: 'a', type: 'Stop', timestamp: 1 }}
  ${'routeplanner'} | ${'recentRoutes'}                | ${{ id: 'a', departure: {}, arrival: {}, transports: ['BUS'], maxWalkDistance: null }}
  ${'routeplanner'} | ${'recentSearches'}              | ${{ id: 'a', isCurrentLocation: true }}
  ${'more'}         | ${'contentfulEmergencyMessages'} | ${{ uuid: 'a' }}
  ${'widgets'}      | ${'widgets'}                     | ${{ id: 'a', type: 'TICKETS_WIDGET' }}
`('of the saved $field an empty entry goes, the others stay', async ({ slice, field, good }) => {
  mockSaved.set('persist:ravelo', saved({ preferences: {}, [slice]: { [field]: [null, good] } }));
  const { dispatch, getState } = await start();
  dispatch({ type: 'BOOT' });
  expect(getState()[slice as 'search']).toMatchObject({ [field]: [good] });
});

test('widgets that were saved as something else than a list are loaded from the account again', async () => {
  mockSaved.set(
    'persist:ravelo',
    saved({ preferences: {}, widgets: { widgets: { 0: {} }, baseWidgets: {} } }),
  );
  const { dispatch, getState } = await start();
  dispatch({ type: 'BOOT' });
  expect(getState().widgets).toMatchObject({ widgets: undefined, baseWidgets: undefined });
});

test.each([[[null]], [{}], [null]])('the answers to the consents survive as a list: %j', async data => {
  mockSaved.set(
    'persist:ravelo',
    saved({ preferences: {}, consents: { consents: { data, error: 'late' } } }),
  );
  expect((await start()).getState().consents.consents).toEqual({ data: [], error: 'late' });
});

test('without preferences the state of an earlier version is taken over and saved', async () => {
  mockSaved.set('persist:ravelo', saved({ stop: { seenStopAnnouncements: ['now'] } }));
  mockEarlier.mockResolvedValue(saved({ preferences: { currentLanguage: 'nl' } }));
  const { dispatch, getState } = await start();
  expect(getState().preferences.currentLanguage).toBe('nl');
  dispatch({ type: 'followYourRide/SET_ACTIVE_STOP_NOTIFICATION', payload: { tripId: '1' } });
  dispatch({ type: 'stop/MARK_STOP_ANNOUNCEMENTS_AS_SEEN', payload: ['a'] });
  const readSaved = () => JSON.parse(mockSaved.get('persist:ravelo')!) as Stored;
  await waitFor(() => expect(readSaved()).toMatchObject({ stop: '{"seenStopAnnouncements":["a"]}' }));
  expect(JSON.parse(readSaved().preferences as string)).toMatchObject({ currentLanguage: 'nl' });
  expect(readSaved()).not.toHaveProperty('followYourRide');
});

test('an unreadable earlier store means a clean start', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  mockEarlier.mockRejectedValue(new Error('broken'));
  expect((await start()).getState().preferences.departureAlertTime).toBe(10);
});

test('a finished welcome page is saved at once, everything else when the app is left', async () => {
  const { dispatch } = await start();
  const readSaved = () => mockSaved.get('persist:ravelo');
  dispatch({ type: 'preferences/SET_APP_TOUR_COMPLETED', payload: true });
  expect(readSaved()).toContain('\\"isAppTourCompleted\\":true');
  dispatch({ type: 'stop/MARK_STOP_ANNOUNCEMENTS_AS_SEEN', payload: ['detour'] });
  expect(readSaved()).not.toContain('detour');
  mockLeave();
  expect(readSaved()).toContain('detour');
});

test('after a reset nothing of the old state is written back', async () => {
  const { dispatch } = await start();
  dispatch({ type: 'stop/MARK_STOP_ANNOUNCEMENTS_AS_SEEN', payload: ['old'] });
  (require('@/store/storeRef') as typeof StoreRef).stopSaving();
  mockSaved.clear();
  dispatch({ type: 'stop/MARK_STOP_ANNOUNCEMENTS_AS_SEEN', payload: ['a'] });
  await pauseForSaving();
  expect(mockSaved.size).toBe(0);
});
