import { ApolloError } from '@apollo/client/core';
import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import type { UnknownAction } from 'redux';
import { store } from '@/app/store';
import { BluetoothContext } from '@/beacons/BluetoothContext';
import type { Beacon } from '@/beacons/parseBeacon';
import type { Position } from '@/device/location';
import type { LocalNotification } from '@/device/notifications';
import { tabStorage } from '@/device/storage';
import { FollowYourRideEffect } from '@/follow-your-ride/FollowYourRideEffect';
import { followLostAlarm, forgetAlarm } from '@/follow-your-ride/lostAlarm';
import {
  clearActiveStopNotification,
  setActiveStopNotification,
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { createRandomRun } from '@/shared/testing/randomRun';
import { preferencesActions } from '@/store/preferences';
import { GeofencingEffect } from './GeofencingEffect';

let mockSystem: 'android' | 'ios';
let mockAppState = 'active';
let mockTell = (_notification: LocalNotification) => {};
let mockMove = (_position: Position) => {};
let mockAsk: () => Promise<object>;
/** How far the app believes the company's clock to be ahead of the phone's, in milliseconds. */
let mockAhead = 0;
const mockManager = {
  presentNotification: (notification: LocalNotification) => mockTell(notification),
  removeNotification: () => undefined,
};
jest.mock('@/notifications/useNotificationManager', () => ({ useNotificationManager: () => mockManager }));
jest.mock('@/device/notifications', () => ({
  presentLocalNotification: async (notification: LocalNotification) => mockTell(notification),
}));
jest.mock('@/device/permissions', () => ({
  ...jest.requireActual<object>('@/device/permissions'),
  checkNotifications: async () => ({ status: 'granted' }),
}));
jest.mock('@/device/useAppState', () => ({ useAppState: () => mockAppState }));
jest.mock('@/device/appState', () => ({
  ...jest.requireActual<object>('@/device/appState'),
  getAppState: () => mockAppState,
}));
jest.mock('@/beacons/useScanning', () => ({ useScanning: () => undefined }));
jest.mock('@/backend/apollo', () => ({ getApolloClient: () => ({ query: () => mockAsk() }) }));
jest.mock('@/backend/serverClock', () => ({ serverNow: () => Date.now() + mockAhead }));
jest.mock('@/store/consents', () => ({
  ...jest.requireActual<object>('@/store/consents'),
  isLocationConsentGiven: () => true,
}));
jest.mock('@/device/location', () => ({
  getCurrentPosition: async () => ({ latitude: 0, longitude: 0 }),
  watchPosition: async (listener: typeof mockMove) => {
    // Android doesn't start a watch from the background.
    if (mockSystem === 'android' && mockAppState !== 'active') throw new Error('not allowed');
    mockMove = listener;
    return () => {
      if (mockMove === listener) mockMove = () => undefined;
    };
  },
}));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const nothing = async () => undefined;
const notFound = new ApolloError({ graphQLErrors: [{ message: '', extensions: { code: 'NOT_FOUND' } }] });

/** A line with a stop at each kilometre. */
const stops = Array.from({ length: 9 }, (_, index) => ({
  id: String(101 + index),
  name: `Stop ${index}`,
  coordinate: { lt: 50 + index / 111, ln: 4 },
}));
/** Some kilometres before the first stop. */
const HOME = -5;
const positionOf = (index: number): Position => ({ latitude: 50 + index / 111, longitude: 4, accuracy: 10 });

/** Somebody sets an alarm on the way, while the vehicle, the company and the phone do as they like. */
const travel = async (length: number) => {
  const { log, choose, fail, getFailure } = createRandomRun();

  mockSystem = choose('android', 'ios');
  jest.replaceProperty(Platform, 'OS', mockSystem);
  /** `last` is the index of the stop that it left last, `late` how many stops further the company expects it. */
  const vehicle = { trip: 'the ride', last: 0, skipped: -1, late: 0 };
  const phone = { radio: 'heard', network: 'online', positions: 'located' };
  /** How far the company's clock is ahead of the phone's, in milliseconds. */
  let ahead = 0;
  const now = () => Date.now() + ahead;
  /** Where the traveller got off; undefined on board. */
  let place: number | undefined;
  let alarm = { goal: 0, setAt: 0, isOver: false };
  /** What the app has had the means to know since the alarm was set: that it must ring or end, and who has left. */
  let known = { isDue: false, hasLeft: false };
  /** Whether the app can say something. */
  let isAlive = true;

  const isInFront = () => mockAppState === 'active';
  const isOnRide = () => vehicle.trip === 'the ride';
  const isHeard = () =>
    phone.radio === 'heard' && place === undefined && (isInFront() || mockSystem === 'android');
  const goesThere = () => isOnRide() && vehicle.skipped !== alarm.goal && vehicle.last < alarm.goal;

  mockTell = ({ title = '', message }) => {
    const isRing = title.includes('🔔');
    if (!isAlive || !(isRing || title.includes('🔕'))) return;
    log.push(isRing ? '(rings)' : '(has ended)');
    if (alarm.isOver) fail('Told twice');
    if (!message.includes(`Stop ${alarm.goal}`)) fail('Told of an old alarm');
    // Without network, whoever opens the app may learn too early that a ride is over, if the clock is wrong.
    const isGuess = isInFront() && phone.network === 'offline';
    if (!isRing && goesThere() && !known.isDue && !isGuess) fail('Ended without need');
    if (known.hasLeft && place !== alarm.goal) fail('Woken after getting off');
    if (isRing && vehicle.last >= alarm.goal && place !== alarm.goal) fail('Rings after the stop');
    if (isRing && now() - alarm.setAt >= 2.5 * HOUR) fail('Rings for an old ride');
    alarm.isOver = true;
  };

  const describe = () => {
    const serverTime = new Date(now()).toISOString();
    const passages = stops.map((stop, index) => {
      const passed = index <= vehicle.last + vehicle.late ? ['REALTIME', 'DEPARTED'] : [];
      const realtimeStatuses = index === vehicle.skipped ? ['NOT_SERVED'] : passed;
      return { stop, visitNr: 1, serverTime, realtimeStatuses };
    });
    const { id: lastStopId, coordinate: location } = stops[vehicle.last]!;
    const vehicleLocation = { lastStopId, location, locationTimestamp: serverTime };
    return { data: { vehicle: { trip: { id: vehicle.trip, passages }, vehicleLocation } } };
  };

  const slowAnswers: (() => void)[] = [];
  mockAsk = async () => {
    if (phone.network === 'offline') throw new Error('offline');
    const answer = vehicle.trip === 'unknown' ? undefined : describe();
    if (phone.network === 'slow') await new Promise<void>(resolve => slowAnswers.push(resolve));
    mockAhead = ahead;
    if (!answer) throw notFound;
    return answer;
  };

  let beacons: Beacon[] = [];
  const tree = () => {
    const isEnabled = phone.radio !== 'Bluetooth off';
    const visibleStop = vehicle.trip === 'another' ? 999 : Number(stops[vehicle.last]!.id);
    // In the background, iPhones hear nothing new.
    if (isInFront() || mockSystem === 'android') {
      beacons = isHeard() ? [{ vehicleNumber: '2720', visibleStop } as Beacon] : [];
    }
    const radio = {
      beacons,
      isEnabled,
      isScanning: phone.radio === 'heard',
      startScanning: nothing,
      stopScanning: nothing,
    };
    return (
      <Provider store={store}>
        <BluetoothContext value={radio}>
          <GeofencingEffect />
          <FollowYourRideEffect />
        </BluetoothContext>
      </Provider>
    );
  };
  let view: ReturnType<typeof render>;
  const start = async () => {
    view = render(tree());
    await act(nothing);
  };
  const draw = async () => {
    await act(async () => view.rerender(tree()));
    known.isDue ||= isHeard() && isOnRide() && vehicle.last >= alarm.goal - 1;
  };
  const change = (action: UnknownAction) => act(async () => void store.dispatch(action));

  const setAlarm = async () => {
    const goal = vehicle.last + choose(2, 3, 4);
    if (place !== undefined || !isInFront() || !isOnRide() || !stops[goal]) return;
    jest.setSystemTime(Date.now() + 1000);
    // The ride's screen has just asked the company.
    mockAhead = ahead;
    alarm = { goal, setAt: now(), isOver: false };
    known = { isDue: false, hasLeft: false };
    const record = {
      stop: stops[goal],
      previousStop: stops[goal - 1],
      visitNr: 1,
      vehicleNumber: '2720',
      tripId: 'the ride',
      lineId: '1',
      pearlcord: stops.map(({ id, name }) => ({ stopId: id, name, visitNr: 1 })),
      hasShownNotification: false,
      forceGeolocation: false,
      timestamp: Date.now(),
      serverTime: Date.now() + mockAhead,
    };
    await change(setActiveStopNotification(record as unknown as ActiveStopNotification));
  };

  /** The phone finds out where it is, perhaps after an old position. The app may ask the company then. */
  const locate = async (here: number) => {
    if (phone.positions === 'not located') return;
    const delay = choose('located at once', 'after an old position', 'long after an old position');
    if (delay === 'long after an old position') await act(async () => mockMove(positionOf(HOME)));
    await act(async () => {
      if (delay === 'after an old position') mockMove(positionOf(HOME));
      mockMove(positionOf(here));
    });
    if (isHeard() && isInFront()) return;
    known.isDue ||= here === alarm.goal || (phone.network === 'online' && !goesThere());
    known.hasLeft ||= phone.network === 'online' && isOnRide() && Math.abs(here - vehicle.last) > 1;
  };

  const checkSleeper = () => {
    if (known.isDue && place === undefined && !alarm.isOver) fail('Left asleep');
  };

  const steps = {
    'the vehicle goes on': async () => {
      for (let left = choose(1, 3); left > 0 && stops[vehicle.last + 1]; left -= 1) {
        jest.setSystemTime(Date.now() + 3 * MINUTE);
        await locate(place ?? vehicle.last + 1);
        vehicle.last += 1;
        await draw();
        checkSleeper();
      }
    },
    'the vehicle changes': () => {
      const news = choose('another', 'unknown', 'skips the stop', 'is late');
      if (news === 'skips the stop') vehicle.skipped = alarm.goal;
      else if (news === 'is late') vehicle.late = 3;
      else vehicle.trip = news;
      return draw();
    },
    'gets off': () => {
      place ??= vehicle.last;
      return draw();
    },
    'takes out the phone or puts it away': async () => {
      mockAppState = isInFront() ? 'background' : 'active';
      await draw();
      known.isDue ||= isInFront() && phone.network === 'online' && !goesThere();
    },
    'the reception changes': () => {
      phone.radio = choose('heard', 'unheard', 'Bluetooth off');
      phone.network = choose('online', 'online', 'slow', 'offline');
      phone.positions = choose('located', 'located', 'not located');
      return draw();
    },
    'the clock jumps': () => {
      const hours = choose(-3, 3);
      ahead -= hours * HOUR;
      jest.setSystemTime(Date.now() + hours * HOUR);
    },
    'a permission is withdrawn for a moment': async () => {
      known.isDue = true;
      await change(preferencesActions.setHasLocationAlwaysPermission(false));
      await change(preferencesActions.setHasLocationAlwaysPermission(true));
    },
    'the app ends': async () => {
      const kept = tabStorage.getString('stop-alarm');
      known.isDue = true;
      isAlive = !isInFront() && choose('swept away', 'by the system') === 'swept away';
      view.unmount();
      // Until the company has answered, a wrong clock makes the alarm look old.
      const looksOld = Math.abs(ahead) > HOUR;
      if (isAlive && !looksOld) checkSleeper();
      // An app that the system ends has no time to clean up.
      if (!isAlive && kept) tabStorage.set('stop-alarm', kept);
      isAlive = true;
      store.dispatch({ type: 'BOOT' });
      mockAhead = 0;
      mockAppState = choose('active', 'background');
      log.push('(starts again)');
      followLostAlarm()();
      await start();
      if (looksOld) alarm.isOver = true;
    },
    'sets another alarm': setAlarm,
    'takes the alarm back': async () => {
      await change(clearActiveStopNotification());
      alarm.isOver = true;
    },
  };

  mockAppState = 'active';
  mockAhead = 0;
  await start();
  await setAlarm();
  if (choose('looks at the phone', 'sleeps') === 'sleeps')
    await steps['takes out the phone or puts it away']();
  await steps['the reception changes']();
  for (let step = 0; step < length; step += 1) {
    log.push('\n ');
    if (slowAnswers.length && choose('answers arrive', 'answers are late') === 'answers arrive')
      await act(async () => slowAnswers.splice(0).forEach(arrive => arrive()));
    // Mostly it just goes on, else few would reach the stop.
    const events = Object.keys(steps) as (keyof typeof steps)[];
    await steps[choose(...events, ...events.map(() => 'the vehicle goes on' as const))]();
    checkSleeper();
    if (getFailure()) break;
  }
  isAlive = false;
  view!.unmount();
  store.dispatch(clearActiveStopNotification());
  store.dispatch({ type: 'BOOT' });
  forgetAlarm();
  return getFailure();
};

test('whatever happens, whoever is on board is told once, in time, and nobody else is woken', async () => {
  jest.useFakeTimers({ now: Date.parse('2027-01-05T08:00:00Z') });
  store.dispatch(preferencesActions.setHasLocationPermission(true));
  store.dispatch(preferencesActions.setHasLocationAlwaysPermission(true));
  store.dispatch(preferencesActions.setHasNotificationPermission(true));
  // Short rides first, since a failure is then easier to read.
  for (let length = 1; length < 9; length += 1 / 60) expect(await travel(length)).toBe('');
  jest.useRealTimers();
});
