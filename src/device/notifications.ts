import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { LocalNotification, NotificationLook, ScheduledNotification } from './types/notifications';

export type { LocalNotification, NotificationLook, ScheduledNotification };

let look: NotificationLook | undefined;

// Without this a reminder that falls due while the app is open would not be seen.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

const requestOf = ({ id, title, message, userInfo }: LocalNotification) => ({
  identifier: id === undefined ? undefined : String(id),
  content: { title, body: message, data: userInfo, sound: true, color: look?.color, vibrate: [0, 300] },
});

const notificationOf = ({
  identifier,
  content,
}: Notifications.NotificationRequest): ScheduledNotification => ({
  id: identifier,
  title: content.title ?? undefined,
  message: content.body ?? '',
  userInfo: content.data,
});

/** Says once, at start, under which Android channel and in which colour the app's notifications appear. */
export const createNotificationChannel = async (given: NotificationLook): Promise<boolean> => {
  look = given;
  const channel = await Notifications.setNotificationChannelAsync(given.channelId, {
    name: given.channelName,
    importance: Notifications.AndroidImportance.HIGH,
  });
  return channel !== null;
};

const schedule = (notification: LocalNotification, trigger: Notifications.NotificationTriggerInput) =>
  Notifications.scheduleNotificationAsync({ ...requestOf(notification), trigger });

/** Shows a notification at once and answers with its id. */
export const presentLocalNotification = (notification: LocalNotification): Promise<string> =>
  schedule(notification, Platform.OS === 'android' && look ? { channelId: look.channelId } : null);

/** Replaces an earlier one with the same id. */
export const scheduleLocalNotification = (notification: LocalNotification, date: Date): Promise<string> =>
  schedule(notification, {
    type: Notifications.SchedulableTriggerInputTypes.DATE,
    date,
    channelId: look?.channelId,
  });

export const cancelScheduledNotification = (id: string | number): Promise<void> =>
  Notifications.cancelScheduledNotificationAsync(String(id));

/** Takes an already shown notification away. */
export const removeDeliveredNotification = (id: string | number): Promise<void> =>
  Notifications.dismissNotificationAsync(String(id));

export const getScheduledNotifications = async (): Promise<ScheduledNotification[]> =>
  (await Notifications.getAllScheduledNotificationsAsync()).map(notificationOf);

export const addNotificationTapListener = (listener: (notification: ScheduledNotification) => void) => {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    listener(notificationOf(notification.request)),
  );
  return () => subscription.remove();
};

/** The notification whose tap started the app. */
export const getInitialNotification = async (): Promise<ScheduledNotification | null> => {
  const response = Notifications.getLastNotificationResponse();
  // An update restarts the app without a tap.
  Notifications.clearLastNotificationResponse();
  return response ? notificationOf(response.notification.request) : null;
};
