import * as phone from '@/device/permissions';
import type { NotificationPermission, PermissionStatus, PhonePermission } from '@/device/permissions';
import { createLogger } from '@/utils/logger';
import { isIOS } from './deviceInfo';
import { dispatch, getState } from './storeRef';
import {
  androidSupportsLocationAlwaysPermission,
  androidSupportsNotificationPermission,
  androidSupportsRuntimeBluetoothPermission,
  iosSupportsRuntimeBluetoothPermission,
} from './platformRules';
import { preferencesActions as actions, preferencesSelectors } from './preferences';

export {
  androidNeedsLocationForBluetooth,
  androidSupportsLocationAlwaysPermission,
  androidSupportsNotificationPermission,
  androidSupportsRuntimeBluetoothPermission,
  iosSupportsRuntimeBluetoothPermission,
} from './platformRules';

type AskedFlag =
  | 'hasAndroidRequestedLocationPermission'
  | 'hasAndroidRequestedLocationAlwaysPermission'
  | 'hasAndroidRequestedNotificationPermission'
  | 'hasAndroidRequestedBluetoothPermission';

const logger = createLogger('Permissions');
const isGranted = (status: PermissionStatus) => status === 'granted';

/** Android reports "denied" even when it will no longer show its dialog, which it does once or twice only. */
const askedOnce = (status: PermissionStatus, flag: AskedFlag): PermissionStatus =>
  !isIOS() && preferencesSelectors[flag](getState()) && !isGranted(status) ? 'blocked' : status;

const check = async (permission: PhonePermission, flag: AskedFlag) =>
  askedOnce(await phone.checkPermission(permission), flag);

const checkLocation = () => check('location', 'hasAndroidRequestedLocationPermission');

const hasOwnLocationAlways = isIOS() || androidSupportsLocationAlwaysPermission;
const checkLocationAlways = () =>
  hasOwnLocationAlways
    ? check('locationAlways', 'hasAndroidRequestedLocationAlwaysPermission')
    : checkLocation();

const checkNotifications = async (): Promise<NotificationPermission> => {
  const { status, settings } = await phone.checkNotifications();
  return { status: askedOnce(status, 'hasAndroidRequestedNotificationPermission'), settings };
};

const asksForBluetooth = iosSupportsRuntimeBluetoothPermission || androidSupportsRuntimeBluetoothPermission;
const checkBluetooth = async (): Promise<PermissionStatus> =>
  asksForBluetooth ? check('bluetooth', 'hasAndroidRequestedBluetoothPermission') : 'granted';

/** On iOS notifications can be allowed while alerts, sounds and badges are all switched off. */
const mayNotify = ({ status, settings }: NotificationPermission) =>
  isGranted(status) && (!isIOS() || Boolean(settings.alert || settings.badge || settings.sound));

export const openSettings = (page?: phone.SettingsPage) => {
  phone.openSettings(page).catch(error => logger.warn('The settings could not be opened', error));
};

/** Only after "denied" can the system ask again; anything else is changed in the settings. */
const canAsk = (status: PermissionStatus) => {
  if (status === 'denied') return true;
  openSettings();
  return false;
};

export const requestLocationPermission = async (): Promise<boolean> => {
  if (!canAsk(await checkLocation())) return false;
  const granted = isGranted(await phone.requestPermission(isIOS() ? 'locationAlways' : 'location'));
  if (!isIOS()) dispatch(actions.setHasAndroidRequestedLocationPermission(true));
  dispatch(actions.setLocationPermissionPopupShown(true));
  dispatch(actions.setHasLocationPermission(granted));
  if (!androidSupportsLocationAlwaysPermission) {
    dispatch(actions.setLocationAlwaysPermissionPopupShown(true));
    dispatch(actions.setHasLocationAlwaysPermission(granted));
  }
  return granted;
};

export const requestLocationAlwaysPermission = async (): Promise<boolean> => {
  if (!androidSupportsLocationAlwaysPermission) return requestLocationPermission();
  if (!canAsk(await checkLocationAlways())) return false;
  if (!isGranted(await checkLocation())) {
    // Permission for the background is asked for separately, after this one.
    await requestLocationPermission();
    return false;
  }
  const granted = isGranted(await phone.requestPermission('locationAlways'));
  dispatch(actions.setHasAndroidRequestedLocationAlwaysPermission(true));
  dispatch(actions.setLocationAlwaysPermissionPopupShown(true));
  dispatch(actions.setLocationPermissionPopupShown(true));
  if (granted) dispatch(actions.setHasLocationAlwaysPermission(true));
  return granted;
};

/** Returns whether the system asked; the outcome is in the preferences. */
export const requestNotificationsPermissions = async (): Promise<boolean> => {
  const { status } = await checkNotifications();
  if (!isIOS() && !androidSupportsNotificationPermission) {
    if (!isGranted(status)) {
      openSettings();
      return false;
    }
    dispatch(actions.setNotificationPermissionPopupShown(true));
    dispatch(actions.setHasNotificationPermission(true));
    return true;
  }
  if (!canAsk(status)) return false;
  const answer = await phone.requestNotifications();
  if (!isIOS()) dispatch(actions.setHasAndroidRequestedNotificationPermission(true));
  dispatch(actions.setNotificationPermissionPopupShown(true));
  dispatch(actions.setHasNotificationPermission(mayNotify(answer)));
  return true;
};

export const requestBluetoothPermission = async (): Promise<boolean> => {
  if (!canAsk(await checkBluetooth())) return false;
  const granted = isGranted(await phone.requestPermission('bluetooth'));
  if (!isIOS()) dispatch(actions.setHasAndroidRequestedBluetoothPermission(true));
  dispatch(actions.setBluetoothPermissionPopupShown(true));
  dispatch(actions.setHasBluetoothPermission(granted));
  return granted;
};

const updateLocation = async () => {
  const location = await checkLocation();
  dispatch(actions.setHasLocationPermission(isGranted(location)));
  logger.debug('Location permission response =', location);
  const always = await checkLocationAlways();
  dispatch(actions.setHasLocationAlwaysPermission(isGranted(always)));
  logger.debug('Location always permission response =', always);

  const isEitherAsked = location !== 'denied' || always !== 'denied';
  dispatch(actions.setLocationPermissionPopupShown(isEitherAsked));
  dispatch(actions.setLocationAlwaysPermissionPopupShown(isIOS() ? isEitherAsked : always !== 'denied'));
};

const updateNotifications = async () => {
  const answer = await checkNotifications();
  const canBeAsked = isIOS() || androidSupportsNotificationPermission;
  dispatch(actions.setHasNotificationPermission(mayNotify(answer)));
  dispatch(actions.setNotificationPermissionPopupShown(!canBeAsked || answer.status !== 'denied'));
  logger.debug('Notification permission response =', answer.status);
};

const updateBluetooth = async () => {
  const status = await checkBluetooth();
  dispatch(actions.setHasBluetoothPermission(isGranted(status)));
  dispatch(actions.setBluetoothPermissionPopupShown(status !== 'denied'));
  logger.debug('Bluetooth permission response =', status);
};

/** Without exact alarms reminders could come late, so the app offers none. */
const updateExactAlarms = async () => {
  const isAllowed = await phone.canScheduleExactAlarms();
  dispatch(actions.setHasScheduleExactAlarmPermission(isAllowed));
  logger.debug('Schedule exact alarm permission response =', isAllowed ? 'granted' : 'denied');

  if (preferencesSelectors.isPushNotificationsEnabledForActiveTickets(getState())) {
    logger.debug('Updating enablePushNotificationForActiveTicket to ', isAllowed);
    dispatch(actions.setEnablePushNotificationForActiveTicket(isAllowed));
  }
  if (!isAllowed && typeof preferencesSelectors.getDepartureAlertTime(getState()) === 'number') {
    logger.debug('Updating departureAlertTime to null');
    dispatch(actions.setDepartureAlertTime(null));
  }
};

/** Copies every permission into the preferences: at start and whenever the app returns to the foreground. */
export const updatePermissions = async () => {
  await updateLocation();
  await updateNotifications();
  await updateBluetooth();
  await updateExactAlarms();
};
