import type {
  NotificationPermission,
  PermissionStatus,
  PhonePermission,
  SettingsPage,
} from './types/permissions';
import { recordAction, phone, type SimulatedPermission } from './simulated/phone';
import { serviceStorage } from './storage';

export type { NotificationPermission, PermissionStatus, PhonePermission, SettingsPage };

const LOCATION_WAS_ALLOWED = 'location-was-allowed';
const statuses = { granted: 'granted', prompt: 'denied', default: 'denied', denied: 'blocked' } as const;

const askBrowser = async (permission: SimulatedPermission): Promise<PermissionStatus> => {
  if (permission === 'notifications') {
    return 'Notification' in window ? statuses[Notification.permission] : 'unavailable';
  }
  if (!navigator.geolocation) return 'unavailable';
  const answer = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => undefined);
  const status = statuses[answer?.state ?? 'prompt'];
  // Some browsers forget a granted permission with the page, or don't report it, and ask again when a position is
  // read.
  return status === 'denied' && serviceStorage.getBoolean(LOCATION_WAS_ALLOWED) ? 'granted' : status;
};

/** Lets the browser ask, if it has this permission. */
const questionOfBrowser = async (permission: SimulatedPermission): Promise<PermissionStatus> => {
  if (permission === 'notifications' && 'Notification' in window) await Notification.requestPermission();
  if (permission === 'location' && navigator.geolocation) {
    const isAllowed = await new Promise<boolean>(resolve =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(true),
        ({ code, PERMISSION_DENIED }) => resolve(code !== PERMISSION_DENIED),
      ),
    );
    serviceStorage.set(LOCATION_WAS_ALLOWED, isAllowed);
  }
  return askBrowser(permission);
};

/** A position or an answer that is set in the simulated phone replaces the browser's own permission. */
const isSimulated = (permission: SimulatedPermission) => {
  const { permissions, answers, position } = phone.state;
  const isUnknownToBrowser = permission === 'locationAlways' || permission === 'bluetooth';
  const hasPosition = permission === 'location' && position !== null;
  return isUnknownToBrowser || hasPosition || Boolean(permissions[permission] ?? answers[permission]);
};

export const checkPermission = async (permission: SimulatedPermission): Promise<PermissionStatus> =>
  isSimulated(permission) ? (phone.state.permissions[permission] ?? 'denied') : askBrowser(permission);

export const requestPermission = async (permission: SimulatedPermission): Promise<PermissionStatus> => {
  recordAction('asked for permission', permission);
  if (!isSimulated(permission)) return questionOfBrowser(permission);
  const { permissions, answers } = phone.state;
  if (permissions[permission] !== 'blocked') {
    phone.setPermission(permission, answers[permission] ?? 'granted');
  }
  return checkPermission(permission);
};

const withSettings = (status: PermissionStatus): NotificationPermission => {
  const isOn = status === 'granted';
  return { status, settings: { alert: isOn, badge: isOn, sound: isOn } };
};

export const checkNotifications = async (): Promise<NotificationPermission> =>
  withSettings(await checkPermission('notifications'));

export const requestNotifications = async (): Promise<NotificationPermission> =>
  withSettings(await requestPermission('notifications'));

export const canScheduleExactAlarms = async (): Promise<boolean> => phone.state.canScheduleExactAlarms;

export const areLocationServicesOn = async (): Promise<boolean> => phone.state.hasLocationServices;

/** Pages can't open the browser's settings, so the simulated phone shows its own. */
export const openSettings = async (page: SettingsPage = 'application'): Promise<void> => {
  recordAction('opened settings', page);
  const { showSettings } = await import('./simulated/settings');
  const isAllowed = async (permission: SimulatedPermission) =>
    (await checkPermission(permission)) === 'granted';
  showSettings({
    location: await isAllowed('location'),
    locationAlways: await isAllowed('locationAlways'),
    notifications: await isAllowed('notifications'),
    bluetooth: await isAllowed('bluetooth'),
  });
};
