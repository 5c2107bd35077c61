import type { ReactNode } from 'react';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { store } from '@/app/store';
import * as phone from '@/device/notifications';
import { getNewTheme } from '@/shared/theme';
import { preferencesActions } from '@/store/preferences';
import { InAppNotification } from './InAppNotification';
import { openNotification, type UserInfo } from './openNotification';
import { useNotificationManager } from './useNotificationManager';

const mockNavigate = jest.fn();
let mockAppState = 'active';
jest.mock('@/navigation/navigation', () => ({ navigate: (...target: unknown[]) => mockNavigate(...target) }));
jest.mock('@/telemetry/analytics', () => ({ captureException: jest.fn(), logEvent: jest.fn() }));
jest.mock('@/device/useAppState', () => ({ useAppState: () => mockAppState }));
jest.mock('@/device/notifications', () => ({
  presentLocalNotification: jest.fn(async () => '1'),
  scheduleLocalNotification: jest.fn(async () => '1'),
  cancelScheduledNotification: jest.fn(async () => undefined),
  removeDeliveredNotification: jest.fn(async () => undefined),
  getScheduledNotifications: async () => [{ id: '103' }],
}));
jest.spyOn(console, 'error').mockImplementation();
jest.useFakeTimers();

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <ThemeProvider theme={getNewTheme('light')}>{children}</ThemeProvider>
  </Provider>
);
const manager = async () => (await renderHook(useNotificationManager, { wrapper })).result.current;

beforeEach(() => jest.clearAllMocks());

const stop = { screen: 'Stop', params: { halteNummer: '303011' } };
test.each<[string, UserInfo, unknown[]]>([
  [
    'a stop, before anything else',
    { stopId: '303011', type: 'stopNotification', id: 10003 },
    [{ name: 'StopModalStack', params: stop }],
  ],
  [
    'the followed ride',
    { type: 'stopNotification', tripId: '7', lineId: '30011', vehicleNumber: '2211' },
    [
      'MoreStack',
      {
        screen: 'Ride',
        params: { mode: 'follow_your_ride', rideId: '7', lineId: '30011', vehicleId: '2211' },
      },
    ],
  ],
  [
    'the revision',
    { id: 10003 },
    ['ProductsStack', { screen: 'MyProducts', params: { openRevision: true } }],
  ],
])('a tap opens %s', (_, info, target) => {
  openNotification(info);
  expect(mockNavigate.mock.calls).toEqual([target]);
});

test('a reminder without a screen opens nothing', () => {
  openNotification({ id: 10001, title: 'Time to leave' });
  expect(mockNavigate).not.toHaveBeenCalled();
});

test('in the app a banner shows for five seconds; a tap runs its own action, a long press opens what it is about', async () => {
  const onPress = jest.fn();
  const { presentNotification } = await manager();
  await render(<InAppNotification />, { wrapper });
  const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
  const present = () =>
    act(async () => presentNotification({ message: 'Line 4 is late', userInfo: { stopId: '1' }, onPress }));

  await present();
  const banner = () => screen.getByRole('button');
  expect(screen.getAllByText('Line 4 is late')).toHaveLength(1);
  await act(async () => void fireEvent(banner(), 'longPress'));
  expect(mockNavigate).toHaveBeenCalledTimes(1);
  await act(async () => void fireEvent.press(banner()));
  expect(onPress).toHaveBeenCalledTimes(1);
  await pass(1000);
  expect(screen.queryByText('Line 4 is late')).toBeNull();

  await present();
  await pass(4900);
  expect(screen.getByText('Line 4 is late')).toBeTruthy();
  await pass(200);
  await pass(1000);
  expect(screen.queryByText('Line 4 is late')).toBeNull();
  expect(phone.presentLocalNotification).not.toHaveBeenCalled();
});

test('behind other apps the phone shows it', async () => {
  mockAppState = 'background';
  (await manager()).presentNotification({ id: 5, title: 'Ravelo', message: 'Get off here' });
  expect(phone.presentLocalNotification).toHaveBeenCalledWith(
    expect.objectContaining({ id: 5, title: 'Ravelo', message: 'Get off here' }),
  );
  mockAppState = 'active';
});

test.each([true, false])('reminders are planned only with exact alarms: %s', async isAllowed => {
  store.dispatch(preferencesActions.setHasScheduleExactAlarmPermission(isAllowed));
  const { scheduleNotification, cancelNotification, removeNotification, getLocalScheduledNotifications } =
    await manager();
  scheduleNotification({ id: 10001, title: 'Go', message: 'Time to leave', date: new Date(0) });
  cancelNotification(10001);
  removeNotification(10001);
  expect(await getLocalScheduledNotifications()).toHaveLength(isAllowed ? 1 : 0);
  expect(jest.mocked(phone.scheduleLocalNotification).mock.calls).toEqual(
    isAllowed ? [[expect.objectContaining({ userInfo: { id: 10001, title: 'Go' } }), new Date(0)]] : [],
  );
  expect(phone.cancelScheduledNotification).toHaveBeenCalledTimes(isAllowed ? 1 : 0);
  expect(phone.removeDeliveredNotification).toHaveBeenCalledTimes(1);
});
