import type { NotificationPermission, PermissionStatus, PhonePermission } from './permissions';
import { noteDeed, phone, type SimulatedPermission } from './simulated/phone';
import { serviceStorage } from './storage';

export type { NotificationPermission, PermissionStatus, PhonePermission };

const LOCATION_WAS_ALLOWED = 'location-was-allowed';
const statuses = { granted: 'granted', prompt: 'denied', default: 'denied', denied: 'blocked' } as const;

/** What the browser itself says; what it knows nothing of has simply not been asked yet. */
const askBrowser = async (permission: SimulatedPermission): Promise<PermissionStatus> => {
  if (permission === 'notifications') {
    return 'Notification' in window ? statuses[Notification.permission] : 'unavailable';
  }
  // With a simulated position there is nothing to ask the browser for.
  if (permission !== 'location' || phone.state.position) return 'denied';
  if (!navigator.geolocation) return 'unavailable';
  const answer = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => undefined);
  const status = statuses[answer?.state ?? 'prompt'];
  // Some browsers forget a "yes" with the page, or never tell of it, and ask again when a position is read.
  return status === 'denied' && serviceStorage.getBoolean(LOCATION_WAS_ALLOWED) ? 'granted' : status;
};

/** Lets the browser put its own question, if it has one. */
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

const check = async (permission: SimulatedPermission): Promise<PermissionStatus> =>
  phone.state.permissions[permission] ?? askBrowser(permission);

const isBrowsersOwn = (permission: SimulatedPermission) =>
  !phone.state.permissions[permission] &&
  (permission === 'notifications' || (permission === 'location' && !phone.state.position));

const request = async (permission: SimulatedPermission): Promise<PermissionStatus> => {
  noteDeed('asked for permission', permission);
  const answer = phone.state.answers[permission];
  if (!answer && isBrowsersOwn(permission)) return questionOfBrowser(permission);
  const status = (await check(permission)) === 'blocked' ? 'blocked' : (answer ?? 'granted');
  phone.setPermission(permission, status);
  return status;
};

const withSettings = (status: PermissionStatus): NotificationPermission => {
  const isOn = status === 'granted';
  return { status, settings: { alert: isOn, badge: isOn, sound: isOn } };
};

export const checkPermission = (permission: PhonePermission): Promise<PermissionStatus> => check(permission);

export const requestPermission = (permission: PhonePermission): Promise<PermissionStatus> =>
  request(permission);

export const checkNotifications = async (): Promise<NotificationPermission> =>
  withSettings(await check('notifications'));

export const requestNotifications = async (): Promise<NotificationPermission> =>
  withSettings(await request('notifications'));

export const canScheduleExactAlarms = async (): Promise<boolean> => phone.state.canScheduleExactAlarms;

export const areLocationServicesOn = async (): Promise<boolean> => phone.state.hasLocationServices;

/** No page can open the browser's settings, so the simulated phone shows its own. */
export const openSettings = async (page: 'application' | 'alarms' = 'application'): Promise<void> => {
  noteDeed('opened settings', page);
  const { showSettings } = await import('./simulated/settings');
  await showSettings();
};
