/* oxlint-disable typescript/consistent-type-imports -- the modules are loaded anew on each phone */
import type { PermissionStatus } from '@/device/permissions';
import type { PreferencesState } from './preferences';

type Kind = 'location' | 'locationAlways' | 'bluetooth' | 'notifications';

interface Phone {
  os: 'ios' | 'android';
  level?: number;
  statuses?: Partial<Record<Kind, PermissionStatus>>;
  /** The answer to every permission dialog. */
  answer?: PermissionStatus;
  settings?: { alert?: boolean; badge?: boolean; sound?: boolean };
  exactAlarms?: boolean;
  preferences?: Partial<PreferencesState>;
}

/** Loads the module for a simulated phone, with the real preferences. */
const start = ({ os, level = 34, answer = 'granted', exactAlarms = true, ...phone }: Phone) => {
  const asked: Kind[] = [];
  const openSettings = jest.fn(async () => undefined);
  const statuses: Record<Kind, PermissionStatus> = {
    location: 'denied',
    locationAlways: 'denied',
    bluetooth: 'denied',
    notifications: 'denied',
    ...phone.statuses,
  };
  const ask = async (kind: Kind) => {
    asked.push(kind);
    return answer;
  };
  const settings = phone.settings ?? { alert: true };
  jest.doMock('@/device/permissions', () => ({
    checkPermission: async (kind: Kind) => statuses[kind],
    requestPermission: ask,
    checkNotifications: async () => ({ status: statuses.notifications, settings }),
    requestNotifications: async () => ({ status: await ask('notifications'), settings }),
    canScheduleExactAlarms: async () => exactAlarms,
    openSettings,
  }));
  jest.doMock('@/device/facts', () => ({
    androidApiLevel: os === 'android' ? level : 0,
    systemVersion: os === 'android' ? level : '18.1',
    isEmulator: () => false,
    getPreferredLanguages: () => ['nl'],
  }));

  jest.resetModules();
  require('react-native').Platform.OS = os;
  const { preferencesReducer }: typeof import('./preferences') = require('./preferences');
  const { setStore }: typeof import('./storeRef') = require('./storeRef');
  const permissions: typeof import('./devicePermissions') = require('./devicePermissions');

  let preferences = { ...preferencesReducer(undefined, { type: 'START' }), ...phone.preferences };
  setStore({
    getState: () => ({ preferences }) as any,
    dispatch: (action: any) => {
      preferences = preferencesReducer(preferences, action);
      return action;
    },
  });
  return { ...permissions, asked, openSettings, preferences: () => preferences };
};

it('asks once on Android, then sends the traveller to the settings', async () => {
  const phone = start({ os: 'android', answer: 'denied' });
  expect(await phone.requestLocationPermission()).toBe(false);
  expect(phone.preferences()).toMatchObject({
    hasLocationPermission: false,
    isLocationPermissionPopupShown: true,
    hasAndroidRequestedLocationPermission: true,
    isLocationAlwaysPermissionPopupShown: false,
  });
  expect(phone.openSettings).not.toHaveBeenCalled();

  expect(await phone.requestLocationPermission()).toBe(false);
  expect(phone.asked).toEqual(['location']);
  expect(phone.openSettings).toHaveBeenCalledTimes(1);
});

it.each`
  phone                                                                   | request                              | asked                 | result   | opensSettings | flags
  ${{ os: 'ios' }}                                                        | ${'requestLocationPermission'}       | ${['locationAlways']} | ${true}  | ${false}      | ${{ hasLocationPermission: true, hasLocationAlwaysPermission: true, hasAndroidRequestedLocationPermission: false }}
  ${{ os: 'ios', statuses: { location: 'granted' } }}                     | ${'requestLocationPermission'}       | ${[]}                 | ${false} | ${true}       | ${{ hasLocationPermission: false }}
  ${{ os: 'android', level: 28 }}                                         | ${'requestLocationAlwaysPermission'} | ${['location']}       | ${true}  | ${false}      | ${{ hasLocationPermission: true, hasLocationAlwaysPermission: true }}
  ${{ os: 'android' }}                                                    | ${'requestLocationAlwaysPermission'} | ${['location']}       | ${false} | ${false}      | ${{ hasLocationPermission: true, hasLocationAlwaysPermission: false }}
  ${{ os: 'android', statuses: { location: 'granted' } }}                 | ${'requestLocationAlwaysPermission'} | ${['locationAlways']} | ${true}  | ${false}      | ${{ hasLocationAlwaysPermission: true, hasAndroidRequestedLocationAlwaysPermission: true }}
  ${{ os: 'android', level: 31, statuses: { notifications: 'granted' } }} | ${'requestNotificationsPermissions'} | ${[]}                 | ${true}  | ${false}      | ${{ hasNotificationPermission: true, isNotificationPermissionPopupShown: true }}
  ${{ os: 'android', level: 31, statuses: { notifications: 'blocked' } }} | ${'requestNotificationsPermissions'} | ${[]}                 | ${false} | ${true}       | ${{ hasNotificationPermission: false }}
  ${{ os: 'ios', answer: 'blocked' }}                                     | ${'requestNotificationsPermissions'} | ${['notifications']}  | ${true}  | ${false}      | ${{ hasNotificationPermission: false, isNotificationPermissionPopupShown: true }}
  ${{ os: 'android', level: 30 }}                                         | ${'requestBluetoothPermission'}      | ${[]}                 | ${false} | ${true}       | ${{ hasBluetoothPermission: false }}
  ${{ os: 'android', level: 31, answer: 'blocked' }}                      | ${'requestBluetoothPermission'}      | ${['bluetooth']}      | ${false} | ${false}      | ${{ hasBluetoothPermission: false, isBluetoothPermissionPopupShown: true }}
`('$request on $phone', async ({ phone: given, request, asked, result, opensSettings, flags }) => {
  const phone = start(given);
  const run = phone[request as 'requestLocationPermission'];
  expect(await run()).toBe(result);
  expect(phone.asked).toEqual(asked);
  expect(phone.openSettings).toHaveBeenCalledTimes(opensSettings ? 1 : 0);
  expect(phone.preferences()).toMatchObject(flags);
});

it('gives up the reminders that need exact alarms, also the one at departure itself', async () => {
  const phone = start({ os: 'android', exactAlarms: false, preferences: { departureAlertTime: 0 } });
  await phone.updatePermissions();
  expect(phone.preferences()).toMatchObject({
    hasScheduleExactAlarmPermission: false,
    enablePushNotificationForActiveTicket: false,
    departureAlertTime: null,
  });
});

it('counts notifications as missing on iOS when the traveller switched off every form of them', async () => {
  const settings = { alert: false, badge: false, sound: false };
  const phone = start({ os: 'ios', settings, statuses: { notifications: 'granted', location: 'granted' } });
  await phone.updatePermissions();
  expect(phone.preferences()).toMatchObject({
    hasNotificationPermission: false,
    isNotificationPermissionPopupShown: true,
    hasLocationPermission: true,
    isLocationAlwaysPermissionPopupShown: true,
    departureAlertTime: 10,
  });
});
