import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { BluetoothContext } from '@/beacons/BluetoothContext';
import type { Beacon } from '@/beacons/parseBeacon';
import type { Position } from '@/device/location';
import { FollowYourRideEffect } from '@/follow-your-ride/FollowYourRideEffect';
import { addGeofences, getGeofences, type Geofence } from '@/notifications/geofencingStore';
import {
  getActiveStopNotification,
  setActiveStopNotification,
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { preferencesActions } from '@/store/preferences';
import { GeofencingEffect } from './GeofencingEffect';

let mockAppState = 'active';
let mockMove = (_position: Position) => {};
const mockAsk = jest.fn();
/** How far the server's clock is ahead of the phone's, in milliseconds. */
let mockAhead = 0;
const mockStop = jest.fn();
const mockManager = { presentNotification: jest.fn(), removeNotification: jest.fn() };
jest.mock('@/notifications/useNotificationManager', () => ({ useNotificationManager: () => mockManager }));
jest.mock('@/device/useAppState', () => ({ useAppState: () => mockAppState }));
jest.mock('@/device/notifications', () => ({ presentLocalNotification: jest.fn() }));
jest.mock('@/beacons/useScanning', () => ({ useScanning: jest.fn() }));
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({ query: mockAsk }),
}));
jest.mock('@/backend/serverClock', () => ({ serverNow: () => Date.now() + mockAhead }));
jest.mock('@/store/consents', () => ({
  ...jest.requireActual<object>('@/store/consents'),
  isLocationConsentGiven: () => true,
}));
jest.mock('@/device/location', () => ({
  watchPosition: async (listener: typeof mockMove) => {
    // As on Android: a foreground service can't be started from the background.
    if (mockAppState !== 'active') throw new Error('ForegroundServiceStartNotAllowedException');
    mockMove = listener;
    return mockStop;
  },
}));

const alarm = {
  stop: { id: '105', name: 'Stop 105', coordinate: { lt: 51, ln: 4 } },
  previousStop: { id: '104' },
  visitNr: 1,
  vehicleNumber: '2720',
  pearlcord: ['101', '104', '105'].map(stopId => ({ stopId, name: stopId, visitNr: 1 })),
  hasShownNotification: false,
  forceGeolocation: false,
  timestamp: Date.now(),
  serverTime: Date.now(),
} as unknown as ActiveStopNotification;

const nothing = async () => undefined;
const radio = {
  beacons: [{ vehicleNumber: '2720', visibleStop: 101 } as Beacon],
  isEnabled: true,
  isScanning: true,
  startScanning: nothing,
  stopScanning: nothing,
};
const tree = () => (
  <Provider store={store}>
    <BluetoothContext value={radio}>
      <GeofencingEffect />
      <FollowYourRideEffect />
    </BluetoothContext>
  </Provider>
);

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.clearAllMocks();
  mockAppState = 'active';
  mockAsk.mockResolvedValue({ data: {} });
  store.dispatch(preferencesActions.setHasLocationPermission(true));
  store.dispatch(preferencesActions.setHasLocationAlwaysPermission(true));
  store.dispatch(preferencesActions.setHasNotificationPermission(true));
});
afterEach(() => jest.restoreAllMocks());

test('on Android an alarm that was set beside a heard beacon rings in the pocket', async () => {
  const view = render(tree());
  await act(async () => void store.dispatch(setActiveStopNotification(alarm)));

  // The beacon says that the stop is still far, so the place doesn't count yet.
  await act(async () => mockMove({ latitude: 51, longitude: 4 }));
  expect(mockManager.presentNotification).not.toHaveBeenCalled();

  mockAppState = 'background';
  await act(async () => view.rerender(tree()));
  await act(async () => mockMove({ latitude: 51, longitude: 4 }));
  expect(mockManager.presentNotification).toHaveBeenCalledTimes(1);
  expect(mockStop).toHaveBeenCalledTimes(1);
});

const HOURS = 150 * 60_000;

test.each([
  ['that was forgotten for hours ends, and says so', 0, '🔕'],
  ['rings although the clock was changed', -HOURS, '🔔'],
])('in the pocket an alarm %s, and a route goes on', async (_, ahead, sign) => {
  const end = { id: 1, type: 'route', area: { latitude: 52, longitude: 4 } } as unknown as Geofence;
  store.dispatch(addGeofences([end]));
  store.dispatch(setActiveStopNotification(alarm));
  const view = render(tree());
  await act(async () => undefined);
  mockAppState = 'background';
  await act(async () => view.rerender(tree()));
  expect(getGeofences(store.getState())).toHaveLength(2);

  mockAsk.mockImplementation(async () => {
    mockAhead = ahead;
    return { data: {} };
  });
  jest.spyOn(Date, 'now').mockReturnValue(alarm.serverTime + HOURS);
  await act(async () => mockMove({ latitude: 50, longitude: 4 }));
  await act(async () => mockMove({ latitude: 51, longitude: 4 }));
  expect(getActiveStopNotification(store.getState())).toBeUndefined();
  expect(getGeofences(store.getState())).toEqual([expect.objectContaining({ id: 1 })]);
  expect(mockManager.presentNotification.mock.calls).toEqual([
    [expect.objectContaining({ title: expect.stringContaining(sign) })],
  ]);
  view.unmount();
});
