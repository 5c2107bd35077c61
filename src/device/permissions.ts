import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { hasServicesEnabledAsync } from 'expo-location';
import { Linking, Platform } from 'react-native';
import {
  canScheduleExactAlarms as canSchedule,
  checkMultiple,
  checkNotifications as checkNotificationsOfPhone,
  openSettings as openSettingsOfPhone,
  PERMISSIONS,
  requestMultiple,
  requestNotifications as requestNotificationsOfPhone,
  type Permission,
} from 'react-native-permissions';
import type {
  NotificationPermission,
  PermissionStatus,
  PhonePermission,
  SettingsPage,
} from './types/permissions';

export type { NotificationPermission, PermissionStatus, PhonePermission, SettingsPage };

const { ANDROID, IOS } = PERMISSIONS;
const permissions: Record<PhonePermission, Permission[]> =
  Platform.OS === 'ios'
    ? {
        location: [IOS.LOCATION_WHEN_IN_USE],
        locationAlways: [IOS.LOCATION_ALWAYS],
        bluetooth: [IOS.BLUETOOTH],
      }
    : {
        location: [ANDROID.ACCESS_FINE_LOCATION],
        locationAlways: [ANDROID.ACCESS_BACKGROUND_LOCATION],
        bluetooth: [ANDROID.BLUETOOTH_SCAN, ANDROID.BLUETOOTH_CONNECT],
      };

/** The status of two permissions that are needed together: the first that isn't granted decides. */
const joined = (asked: Permission[], statuses: Partial<Record<Permission, PermissionStatus>>) =>
  asked.map(permission => statuses[permission]).find(status => status && status !== 'granted') ?? 'granted';

export const checkPermission = async (permission: PhonePermission): Promise<PermissionStatus> =>
  joined(permissions[permission], await checkMultiple(permissions[permission]));

// Android ignores a request for the exact position unless the approximate one is requested, too.
const alsoAsked = (permission: PhonePermission) =>
  Platform.OS === 'android' && permission === 'location' ? [ANDROID.ACCESS_COARSE_LOCATION] : [];

/** Shows the system's dialog. */
export const requestPermission = async (permission: PhonePermission): Promise<PermissionStatus> => {
  const asked = permissions[permission];
  return joined(asked, await requestMultiple([...asked, ...alsoAsked(permission)]));
};

export const checkNotifications = (): Promise<NotificationPermission> => checkNotificationsOfPhone();

export const requestNotifications = (): Promise<NotificationPermission> =>
  requestNotificationsOfPhone(['alert', 'badge', 'sound']);

/** Whether reminders can be exact to the minute; only newer versions of Android can refuse it. */
export const canScheduleExactAlarms = async (): Promise<boolean> =>
  Platform.OS !== 'android' || canSchedule();

export const areLocationServicesOn = (): Promise<boolean> => hasServicesEnabledAsync();

const openLocationServices = async () => {
  if (Platform.OS === 'android') await startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS);
  // An undocumented address, which iOS may stop supporting; the app's own settings are the fallback.
  else await Linking.openURL('App-Prefs:LOCATION_SERVICES').catch(() => openSettingsOfPhone());
};

/** Opens the app's page in the system's settings, Android's page for exact alarms, or the location services. */
export const openSettings = (page: SettingsPage = 'application'): Promise<void> => {
  if (page === 'location') return openLocationServices();
  return openSettingsOfPhone(Platform.OS === 'android' ? page : 'application');
};
