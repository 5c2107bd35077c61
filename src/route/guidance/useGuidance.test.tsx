import type { ReactNode } from 'react';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import type { AlertButton } from '@/device/alert';
import { preferencesActions as actions } from '@/store/preferences';
import { sampleRoute, sampleRouteInput } from '../gallery/sampleRoute';
import {
  getActiveRoute,
  getCurrentLocationAtRouteActivation,
  resetActiveRoute,
  setActiveRoute,
} from '../store';
import { useGuidance } from './useGuidance';

const mockSay = jest.fn<void, [{ title: string; message: string }]>();
const mockAlert = jest.fn<void, [string, string, AlertButton[]]>();
const mockLocate = jest.fn();
jest.mock('@/notifications/useNotificationManager', () => ({
  useNotificationManager: () => ({ presentMessage: mockSay }),
}));
jest.mock('@/device/alert', () => ({
  showAlert: (...words: [string, string, AlertButton[]]) => mockAlert(...words),
}));
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/store/location', () => ({ getLocation: () => mockLocate() }));
jest.mock('@/store/consents', () => ({
  ...jest.requireActual<object>('@/store/consents'),
  isLocationConsentGiven: () => true,
}));
jest.useFakeTimers();

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const journey = { route: sampleRoute, routeInput: sampleRouteInput, showDay: false };
const other = { ...journey, route: { ...sampleRoute, id: 'another' } };
const press = async () => {
  const { result } = renderHook(() => useGuidance(journey), { wrapper });
  await act(async () => result.current.toggle());
  return result;
};
const change = (action: Parameters<typeof store.dispatch>[0]) =>
  act(async () => {
    store.dispatch(action);
    await jest.advanceTimersByTimeAsync(1);
  });
const followed = () => getActiveRoute(store.getState())?.route.id;

beforeEach(() => {
  jest.clearAllMocks();
  mockLocate.mockResolvedValue({ latitude: 51, longitude: 4 });
  for (const action of [
    actions.setHasLocationPermission(true),
    actions.setHasLocationAlwaysPermission(true),
    actions.setIsLocationEnabled(true),
    actions.setHasNotificationPermission(true),
    resetActiveRoute(),
  ]) {
    store.dispatch(action);
  }
});

test('what is missing is asked for in turn, and the guidance then begins by itself', async () => {
  store.dispatch(actions.setHasLocationAlwaysPermission(false));
  store.dispatch(actions.setHasNotificationPermission(false));
  const guidance = await press();
  expect(guidance.current.asksFor).toBe('location');
  await change(actions.setHasLocationAlwaysPermission(true));
  expect(guidance.current.asksFor).toBe('notifications');
  expect(followed()).toBeUndefined();
  await change(actions.setHasNotificationPermission(true));
  expect(guidance.current).toMatchObject({ asksFor: undefined, isFollowed: true });
  expect(getCurrentLocationAtRouteActivation(store.getState())).toEqual({
    type: 'Coordinate',
    lt: 51,
    ln: 4,
  });
  expect(mockSay).toHaveBeenCalledTimes(1);

  await act(async () => guidance.current.toggle());
  expect(followed()).toBeUndefined();
});

test('who closes the dialog is not led anywhere later', async () => {
  store.dispatch(actions.setHasNotificationPermission(false));
  const guidance = await press();
  await act(async () => guidance.current.dismiss());
  await change(actions.setHasNotificationPermission(true));
  expect(followed()).toBeUndefined();
});

test('a phone that does not find itself says so', async () => {
  mockLocate.mockRejectedValue(new Error('no position'));
  const guidance = await press();
  expect(mockSay.mock.lastCall?.[0].message).toMatch(/went wrong while retrieving your location/);
  expect(guidance.current).toMatchObject({ isFollowed: false, isStarting: false });
});

test('another journey is left only when the traveller says so', async () => {
  store.dispatch(setActiveRoute(other));
  await press();
  const buttons = mockAlert.mock.lastCall![2];
  await act(async () => buttons.find(({ style }) => style === 'cancel')?.onPress?.());
  expect(followed()).toBe('another');
  await act(async () => buttons.find(({ text }) => text === 'OK')?.onPress?.());
  expect(followed()).toBe(sampleRoute.id);
  expect(mockSay).not.toHaveBeenCalled();
});
