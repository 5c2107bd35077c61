import type { ReactNode } from 'react';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import type { RouteResult } from '@/backend/graphqlOperations';
import type { Position } from '@/device/location';
import {
  getActiveStopNotification,
  setActiveStopNotification,
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { preferencesActions } from '@/store/preferences';
import { ActiveRouteEffect } from './ActiveRouteEffect';
import { addGeofences, getGeofences } from '@/notifications/geofencingStore';
import { sampleRoute, sampleRouteInput } from './gallery/sampleRoute';
import { getActiveRoute, resetActiveRoute, setActiveRoute } from './store';
import { useGeofencing } from './useGeofencing';

const mockManager = {
  presentNotification: jest.fn(),
  scheduleNotification: jest.fn(),
  cancelNotification: jest.fn(),
};
let mockConsent = true;
const mockStop = jest.fn();
const mockWatch = jest.fn<Promise<() => void>, [(position: Position) => void]>(async () => mockStop);
jest.mock('@/notifications/useNotificationManager', () => ({ useNotificationManager: () => mockManager }));
jest.mock('@/store/consents', () => ({
  ...jest.requireActual<object>('@/store/consents'),
  isLocationConsentGiven: () => mockConsent,
}));
jest.mock('@/device/useAppState', () => ({ useAppState: () => 'active' }));
jest.mock('@/device/location', () => ({
  watchPosition: (listener: (position: Position) => void) => mockWatch(listener),
}));
jest.useFakeTimers();

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const stepsOf = (...kinds: string[]): RouteResult => ({
  ...sampleRoute,
  steps: sampleRoute.steps.filter(({ __typename }) => kinds.includes(__typename)),
});
const follow = (route: RouteResult) =>
  act(
    async () => void store.dispatch(setActiveRoute({ route, routeInput: sampleRouteInput, showDay: false })),
  );
const areas = () => getGeofences(store.getState());
const isFollowed = () => !!getActiveRoute(store.getState());

beforeEach(() => {
  jest.setSystemTime(new Date('2027-01-05T14:00:00+01:00'));
  mockConsent = true;
  jest.clearAllMocks();
  store.dispatch(resetActiveRoute());
  store.dispatch({ type: 'BOOT' });
  store.dispatch(preferencesActions.setHasLocationPermission(true));
  store.dispatch(preferencesActions.setHasScheduleExactAlarmPermission(true));
  store.dispatch(preferencesActions.setDepartureAlertTime(null));
});

describe('while a journey is followed', () => {
  const start = () => renderHook(() => ActiveRouteEffect(), { wrapper });
  const reminders = () => mockManager.scheduleNotification.mock.calls.map(([{ date }]) => date.toISOString());

  test.each([
    ['none is wished', null, []],
    ['at the very moment', 0, ['2027-01-05T13:02:00.000Z']],
    ['a minute before', 1, ['2027-01-05T13:01:00.000Z']],
    ['a moment that is past reminds nobody', 5, []],
  ])('a reminder: %s', async (_, alertTime, dates) => {
    store.dispatch(preferencesActions.setDepartureAlertTime(alertTime));
    start();
    await follow(sampleRoute);
    expect(reminders()).toEqual(dates);
    expect(areas()).toHaveLength(2);
    expect(mockManager.cancelNotification).toHaveBeenCalledWith(10001);
  });

  test('its end takes the areas away', async () => {
    start();
    await follow(sampleRoute);
    await act(async () => void store.dispatch(resetActiveRoute()));
    expect(areas()).toEqual([]);
  });

  test.each([
    ['2027-01-05T13:00:30+01:00', true],
    ['2027-01-05T13:00:00+01:00', false],
  ])('a journey that arrived at %s: still followed %s', async (arrivalTimestamp, expected) => {
    start();
    await follow({ ...sampleRoute, arrivalTimestamp });
    expect(isFollowed()).toBe(expected);
  });
});

describe('near the stop where to get off', () => {
  const start = async () => {
    const hook = renderHook(() => useGeofencing(), { wrapper });
    renderHook(() => ActiveRouteEffect(), { wrapper });
    return hook;
  };
  const boot = async () => {
    const hook = await start();
    await act(async () => hook.result.current.bootCompleted());
    return hook;
  };
  const arriveAt = (latitude: number, longitude: number) =>
    act(async () => mockWatch.mock.lastCall![0]({ latitude, longitude }));
  const busEnd = [51.0571, 3.7334] as const;
  const tramEnd = [51.06, 3.745] as const;

  test('each ride is announced once, and the last one ends the guidance', async () => {
    await boot();
    await follow(stepsOf('BusStep', 'TramStep'));
    await arriveAt(51.05, 3.72);
    expect(mockManager.presentNotification).not.toHaveBeenCalled();
    await arriveAt(...busEnd);
    await arriveAt(...busEnd);
    expect(mockManager.presentNotification).toHaveBeenCalledTimes(1);
    expect(isFollowed()).toBe(true);
    await arriveAt(...tramEnd);
    expect(mockManager.presentNotification).toHaveBeenLastCalledWith(
      expect.objectContaining({ title: '🔔 The next stop is your stop', userInfo: { type: 'route' } }),
    );
    expect(isFollowed()).toBe(false);
    expect(mockStop).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['passes it hours before', '14:00 away, 14:05 there, 14:10 away, 17:40 there'],
    ['stays there until it begins', '14:00 there, 17:35 there, 17:40 away, 17:50 there'],
    ['is there when the app starts, just before it begins', '17:25 there, 17:35 away, 17:45 there'],
    ['takes an earlier vehicle', '17:10 away, 17:20 there'],
    ['starts the app under way', '17:40 there'],
  ])('a journey for 17:30 is led to its end for a traveller who %s', async (_, moves) => {
    await boot();
    await follow({ ...stepsOf('BusStep'), departureTimestamp: '2027-01-05T17:30:00+01:00' });
    for (const move of moves.split(', ')) {
      expect(mockManager.presentNotification).not.toHaveBeenCalled();
      expect(isFollowed()).toBe(true);
      const [time, place] = move.split(' ');
      jest.setSystemTime(new Date(`2027-01-05T${time}:00+01:00`));
      await (place === 'there' ? arriveAt(...busEnd) : arriveAt(51.05, 3.72));
    }
    expect(mockManager.presentNotification).toHaveBeenCalledTimes(1);
    expect(isFollowed()).toBe(false);
  });

  test('a journey that goes on by train is still followed', async () => {
    await boot();
    await follow(stepsOf('TramStep', 'TrainStep'));
    await arriveAt(...busEnd);
    await arriveAt(...tramEnd);
    expect(mockManager.presentNotification).toHaveBeenCalledTimes(1);
    expect(isFollowed()).toBe(true);
  });

  test('the stop alarm hands on what its notification leads to', async () => {
    await boot();
    const pushData = { vehicleNumber: '2211', tripId: '7', lineId: '30011' };
    const area = { latitude: 51, longitude: 4 };
    const content = { title: 'Wake up', message: '' };
    store.dispatch(setActiveStopNotification({} as ActiveStopNotification));
    await act(async () => {
      store.dispatch(addGeofences([{ id: 102938, type: 'stopNotification', area, content, pushData }]));
    });
    // 320 metres is within the radius.
    await arriveAt(51 + 320 / 111_194.93, 4);
    expect(mockManager.presentNotification).toHaveBeenCalledWith({
      ...content,
      userInfo: { type: 'stopNotification', ...pushData },
    });
    expect(getActiveStopNotification(store.getState())).toBeUndefined();
  });

  test('nobody is followed before the start is over, without consent, or without permission', async () => {
    const hook = await start();
    await follow(sampleRoute);
    expect(mockWatch).not.toHaveBeenCalled();
    mockConsent = false;
    await act(async () => hook.result.current.bootCompleted());
    expect(mockWatch).not.toHaveBeenCalled();
    mockConsent = true;
    await act(async () => void store.dispatch({ type: 'anything' }));
    hook.rerender({});
    expect(mockWatch).toHaveBeenCalledTimes(1);
    await act(async () => void store.dispatch(preferencesActions.setHasLocationPermission(false)));
    expect(mockStop).toHaveBeenCalledTimes(1);
  });
});
