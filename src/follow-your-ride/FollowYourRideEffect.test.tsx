import { ApolloError } from '@apollo/client/core';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { getApolloClient } from '@/backend/apollo';
import { BluetoothContext } from '@/beacons/BluetoothContext';
import type { Beacon } from '@/beacons/parseBeacon';
import { presentLocalNotification } from '@/device/notifications';
import {
  clearActiveStopNotification,
  getActiveStopNotification,
  setActiveStopNotification,
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { getGeofences, setEarlierVisits } from '@/notifications/geofencingStore';
import { keepLocation } from '@/store/location';
import { preferencesActions } from '@/store/preferences';
import { FollowYourRideEffect } from './FollowYourRideEffect';
import { followLostAlarm, forgetAlarm } from './lostAlarm';

const mockManager = { presentNotification: jest.fn(), removeNotification: jest.fn() };
let mockAppState = 'active';
let mockTellState: () => void;
jest.mock('@/notifications/useNotificationManager', () => ({ useNotificationManager: () => mockManager }));
jest.mock('@/device/useAppState', () => ({ useAppState: () => mockAppState }));
jest.mock('@/device/appState', () => ({
  ...jest.requireActual<object>('@/device/appState'),
  getAppState: () => mockAppState,
  addAppStateListener: (listener: () => void) => {
    mockTellState = listener;
    return () => undefined;
  },
}));
jest.mock('@/device/notifications', () => ({ presentLocalNotification: jest.fn() }));
let mockStatus = 'granted';
jest.mock('@/device/permissions', () => ({ checkNotifications: async () => ({ status: mockStatus }) }));
jest.mock('@/store/consents', () => ({
  ...jest.requireActual<object>('@/store/consents'),
  isLocationConsentGiven: () => true,
}));
jest.mock('@/beacons/useScanning', () => ({ useScanning: jest.fn() }));
jest.mock('@/backend/apollo');
/** How far the server's clock is ahead of the phone's, in milliseconds. */
let mockAhead = 0;
jest.mock('@/backend/serverClock', () => ({ serverNow: () => Date.now() + mockAhead }));
const mockWindow: string[] = [];
let mockShrink = (_isSmall: boolean) => {};
jest.mock('@/device/pictureInPicture', () => ({
  enablePictureInPictureMode: () => mockWindow.push('may open'),
  disablePictureInPictureMode: () => mockWindow.push('may not open'),
  showBeaconLost: () => mockWindow.push('unheard'),
  showDestinationReached: () => mockWindow.push('reached'),
  setData: (data: { numberOfStops: number; nextStopName: string }) =>
    mockWindow.push(`${data.numberOfStops} to go, next ${data.nextStopName}`),
  addPictureInPictureListener: (listener: typeof mockShrink) => {
    mockShrink = listener;
    return () => undefined;
  },
}));
jest.useFakeTimers({ now: new Date('2027-01-05T14:00:00+01:00') });

const stopAt = (id: string) => ({ id, name: `Stop ${id}`, coordinate: { lt: 50, ln: 4 } });
const alarm = {
  stop: stopAt('105'),
  previousStop: stopAt('104'),
  visitNr: 1,
  vehicleNumber: '2720',
  tripId: '3012_1_20270105',
  lineId: '30121',
  pearlcord: ['101', '102', '103', '104', '105', '106'].map(stopId => ({ stopId, name: stopId, visitNr: 1 })),
  hasShownNotification: false,
  forceGeolocation: false,
  timestamp: Date.now(),
  serverTime: Date.now(),
} as unknown as ActiveStopNotification;

const MINUTE = 60_000;
const passages = [{ stop: { id: '105' }, visitNr: 1 }];
const query = jest.fn();
const trip = (id: string, calls: object[] = passages) => ({
  data: { vehicle: { trip: { id, passages: calls } } },
});

let beacons: Beacon[];
let isEnabled: boolean;
let view: ReturnType<typeof render>;

const nothing = async () => undefined;
const tree = () => (
  <Provider store={store}>
    <BluetoothContext
      value={{ beacons, isEnabled, isScanning: isEnabled, startScanning: nothing, stopScanning: nothing }}
    >
      <FollowYourRideEffect />
    </BluetoothContext>
  </Provider>
);
const draw = () => act(async () => view.rerender(tree()));
const hear = (visibleStop?: number, more: Partial<Beacon> = {}) => {
  beacons = visibleStop ? [{ vehicleNumber: '2720', visibleStop, ...more } as Beacon] : [];
  return draw();
};
const switchApp = (state: string) => {
  mockAppState = state;
  return draw();
};
const set = (changes: Partial<ActiveStopNotification> = {}) =>
  act(async () => void store.dispatch(setActiveStopNotification({ ...alarm, ...changes })));
const held = () => getActiveStopNotification(store.getState());
const areas = () => getGeofences(store.getState()).map(({ content }) => content.message);
const rings = () => mockManager.presentNotification.mock.calls.length;

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(getApolloClient).mockReturnValue({ query } as never);
  query.mockResolvedValue(trip(alarm.tripId));
  mockAhead = 0;
  mockAppState = 'active';
  mockStatus = 'granted';
  beacons = [];
  isEnabled = true;
  forgetAlarm();
  store.dispatch(clearActiveStopNotification());
  store.dispatch(preferencesActions.setHasLocationPermission(true));
  store.dispatch(preferencesActions.setHasLocationAlwaysPermission(true));
  store.dispatch(preferencesActions.setHasNotificationPermission(true));
  view = render(tree());
});
afterEach(() => view.unmount());

test('rings once, at the stop before, and is over then', async () => {
  await hear(102);
  await set();
  expect(rings()).toBe(0);
  await hear(104);
  await hear(105);
  expect(rings()).toBe(1);
  expect(mockManager.presentNotification).toHaveBeenCalledWith({
    title: '🔔 The next stop is your stop',
    message: 'The next stop is Stop 105',
    userInfo: { type: 'stopNotification', vehicleNumber: '2720', tripId: alarm.tripId, lineId: '30121' },
  });
  expect(held()).toBeUndefined();
  expect(areas()).toEqual([]);
});

test.each([105, 106])(
  'a vehicle that is heard again only at stop %i ends the alarm, and says so',
  async stop => {
    await hear(102);
    await set();
    await switchApp('background');
    await hear();
    await hear(stop);
    expect([rings(), held(), areas()]).toEqual([1, undefined, []]);
    expect(mockManager.presentNotification).toHaveBeenCalledWith({
      title: '🔕 Your personal stop alert has ended',
      message: 'We can no longer tell you when to get off at Stop 105. Check where you are.',
      userInfo: { type: 'stopNotification', vehicleNumber: '2720', tripId: alarm.tripId, lineId: '30121' },
    });
  },
);

test('the place watches while the beacon does not: silent, frozen, switched off, or in the background', async () => {
  await hear(102);
  await set();
  const watched = ['The next stop is Stop 105'];
  expect(areas()).toEqual([]);
  await hear();
  expect(areas()).toEqual(watched);
  await hear(102);
  expect(areas()).toEqual([]);
  await hear(102, { updateState: 'FROZEN' });
  expect(areas()).toEqual(watched);
  await hear(102);
  isEnabled = false;
  await draw();
  expect(areas()).toEqual(watched);
  isEnabled = true;
  await draw();
  expect(areas()).toEqual([]);
  await switchApp('background');
  expect(areas()).toEqual(watched);
});

test.each([
  ['what it has named since wakes the traveller', 0, [1, []]],
  ['what it named before the alarm was set does not', -1, [0, ['The next stop is Stop 105']]],
])('a beacon that froze at the stop before: %s', async (_, later, expected) => {
  await set();
  await hear(104, { updateState: 'FROZEN', stopChangePerformed: alarm.timestamp + later });
  expect([rings(), areas()]).toEqual(expected);
});

test('where the ride has called before, the place follows every visit, heard or not', async () => {
  await hear(102);
  await set({ callsBefore: 1 });
  const visits = () => getGeofences(store.getState()).map(({ earlierVisits }) => earlierVisits);
  store.dispatch(setEarlierVisits(getGeofences(store.getState())[0]!.id, { toCome: 0, isThere: true }));
  await switchApp('background');
  await switchApp('active');
  expect(visits()).toEqual([{ toCome: 0, isThere: true }]);
});

test('an alarm that rang in the background is over when the traveller comes back', async () => {
  await hear(103);
  await set();
  await switchApp('background');
  await hear(104);
  expect([rings(), held()?.hasShownNotification, areas()]).toEqual([1, true, []]);
  await hear(105);
  await switchApp('active');
  expect([rings(), held()]).toEqual([1, undefined]);
});

test('where the ride calls twice at the stop before, only the place counts', async () => {
  await hear(104);
  await set({ forceGeolocation: true });
  expect([rings(), areas()]).toEqual([0, ['The next stop is Stop 105']]);
});

test('another alarm, or none, leaves nothing of the old one', async () => {
  await set();
  await set({ stop: stopAt('103') as never, timestamp: alarm.timestamp + 1 });
  expect(areas()).toEqual(['The next stop is Stop 103']);
  await act(async () => void store.dispatch(clearActiveStopNotification()));
  expect(areas()).toEqual([]);
});

test('the small window tells how far the ride is, and the place watches while it is open', async () => {
  const told = () => mockWindow.splice(0);
  await hear(102);
  told();
  await set();
  expect(told()).toEqual(['3 to go, next 103', 'may open']);
  expect(areas()).toEqual([]);
  await act(async () => mockShrink(true));
  expect(areas()).toHaveLength(1);
  await hear();
  expect(told()).toEqual(['unheard', 'may open']);
  await hear(999);
  expect(told()).toEqual(['unheard', 'may open']);
  await hear(104);
  expect([rings(), told()[0]]).toEqual([1, '1 to go, next 105']);
  await hear(105);
  expect(told()).toEqual(['reached', 'may open']);
  await act(async () => mockShrink(false));
  expect([held(), told()]).toEqual([undefined, ['may not open']]);
  await set({ forceGeolocation: true });
  expect(told()).toEqual(['may not open']);
});

/** An answer which shows that the phone's clock was changed by so many minutes. */
const correctClock = (minutes: number) => async () => {
  mockAhead = -minutes * MINUTE;
  return trip(alarm.tripId);
};
const refusal = (code: string) => new ApolloError({ graphQLErrors: [{ message: '', extensions: { code } }] });

test.each([
  ['the same ride', 149, async () => trip(alarm.tripId), true],
  ['an old alarm', 150, async () => trip(alarm.tripId), false],
  ['an alarm that is old, though the clock was set back', 0, correctClock(-150), false],
  ['an alarm that only looks old, since the clock was changed', 150, correctClock(140), true],
  ['an old alarm, and no network', 150, () => Promise.reject(new Error('offline')), false],
  ['another ride', 0, async () => trip('another'), false],
  ['a stop left out', 0, async () => trip(alarm.tripId, []), false],
  ['a vehicle that is gone', 0, () => Promise.reject(refusal('NOT_FOUND')), false],
  ['no network', 0, () => Promise.reject(new Error('offline')), true],
])('whoever comes back keeps the alarm only while it makes sense: %s', async (_, age, answer, isKept) => {
  const timestamp = Date.now() - age * MINUTE;
  await set({ timestamp, serverTime: timestamp });
  query.mockImplementation(answer);
  await switchApp('background');
  await switchApp('active');
  expect([Boolean(held()), rings()]).toEqual([isKept, isKept ? 0 : 1]);
});

const answerAt = (id: string, lt: number, statuses: string[] = []) => {
  const serverTime = new Date().toISOString();
  const calls = passages.map(call => ({ ...call, realtimeStatuses: statuses, serverTime }));
  const vehicleLocation = { location: { lt, ln: 4 }, locationTimestamp: serverTime };
  return { data: { vehicle: { ...trip(id, calls).data.vehicle, vehicleLocation } } };
};
// As far as the vehicle may have come since its last report.
const onRide = answerAt(alarm.tripId, 50.005);
const passed = answerAt(alarm.tripId, 50.005, ['REALTIME', 'DEPARTED']);
const turned = answerAt('another', 50);
const leftBehind = answerAt(alarm.tripId, 50.1);

test.each([
  ['the vehicle goes on', [onRide, onRide], true, 0],
  ['it passes the stop unheard', [onRide, passed], false, 1],
  ['it leaves the stop out', [onRide, answerAt(alarm.tripId, 50, ['NOT_SERVED'])], false, 1],
  ['it ends its ride early', [onRide, turned], false, 1],
  ['the traveller got off before', [leftBehind, turned], true, 0],
  ['the traveller only seemed to have got off', [leftBehind, onRide, turned], false, 1],
])('in the pocket the network is asked on the way: %s', async (_, answers, isKept, expected) => {
  isEnabled = false;
  await set({ timestamp: Date.now(), serverTime: Date.now() });
  await switchApp('background');
  for (const answer of answers) {
    query.mockResolvedValue(answer);
    jest.setSystemTime(Date.now() + 2 * MINUTE);
    await act(async () => void keepLocation({ latitude: 50, longitude: 4 }));
  }
  expect([Boolean(held()), rings()]).toEqual([isKept, expected]);
});

test('a vehicle that is heard before the stop has not passed it, although the company expects so', async () => {
  await hear(102);
  await set({ serverTime: Date.now() });
  query.mockResolvedValue(passed);
  await switchApp('background');
  await switchApp('active');
  expect([Boolean(held()), rings()]).toEqual([true, 0]);
});

test('without network, the place can still ring after the clock was changed', async () => {
  await set({ serverTime: Date.now() - 200 * MINUTE });
  query.mockRejectedValue(new Error('offline'));
  await switchApp('background');
  await act(async () => void keepLocation({ latitude: 50, longitude: 4 }));
  expect([rings(), areas()]).toEqual([0, ['The next stop is Stop 105']]);
});

test('an alarm that may no longer know the place ends, and says so', async () => {
  await set();
  await act(async () => void store.dispatch(preferencesActions.setHasLocationAlwaysPermission(false)));
  expect([held(), rings()]).toEqual([undefined, 1]);
});

/** The state doesn't keep the alarm. */
const startAgain = async () => {
  view.unmount();
  store.dispatch(clearActiveStopNotification());
  view = render(tree());
};
const ended = expect.objectContaining({ title: '🔕 Your personal stop alert has ended' });
const notified = () => jest.mocked(presentLocalNotification).mock.calls;

test('an alarm that ends with the app is said to have ended at the next start, once', async () => {
  await set({ serverTime: Date.now() });
  await startAgain();
  await startAgain();
  expect(mockManager.presentNotification.mock.calls).toEqual([[ended]]);
});

test.each([
  ['has rung in the pocket', { hasShownNotification: true }],
  ['is too old', { serverTime: Date.now() - 150 * MINUTE }],
  ['the traveller had left behind', { hasLeft: true }],
])('nothing is said of a lost alarm that %s', async (_, changes) => {
  await switchApp('background');
  await set({ serverTime: Date.now(), ...changes });
  await startAgain();
  expect([rings(), notified()]).toEqual([0, []]);
});

test.each([
  ['the app is swept away', 'background'],
  ['a fatal error has replaced all screens, and the phone is put away', 'active'],
])('where nothing can ring any more, the pocket is told at once: %s', async (_, state) => {
  followLostAlarm();
  await set({ serverTime: Date.now() });
  await switchApp(state);
  view.unmount();
  mockAppState = 'background';
  mockTellState();
  expect([notified(), held()]).toEqual([[[ended]], undefined]);
  await startAgain();
  expect(rings()).toBe(0);
});

test('without the permission for notifications, only the next start in the foreground tells it', async () => {
  await set({ serverTime: Date.now() });
  view.unmount();
  mockAppState = 'background';
  mockStatus = 'denied';
  followLostAlarm();
  await nothing();
  mockAppState = 'active';
  await startAgain();
  expect(mockManager.presentNotification.mock.calls).toEqual([[ended]]);
});

const ringInPocket = async () => {
  await switchApp('background');
  await hear(104);
};

test.each([
  ['another was set', () => set({ timestamp: alarm.timestamp + 1 }), 0],
  ['it was taken back', () => act(async () => void store.dispatch(clearActiveStopNotification())), 0],
  ['it has rung in the pocket', ringInPocket, 1],
])('a verdict on an alarm comes too late when %s meanwhile', async (_, change, expected) => {
  await hear(102);
  await set();
  let answer: (value: unknown) => void = jest.fn();
  query.mockReturnValue(
    new Promise(resolve => {
      answer = resolve;
    }),
  );
  await switchApp('background');
  await switchApp('active');
  await change();
  const before = held();
  await act(async () => answer(trip('another')));
  expect([held(), rings()]).toEqual([before, expected]);
});
