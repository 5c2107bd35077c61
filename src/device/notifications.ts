import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import type { LocalNotification, NotificationLook, ScheduledNotification } from './types/notifications';

export type { LocalNotification, NotificationLook, ScheduledNotification };

let look: NotificationLook | undefined;

// Without a handler, reminders that fall due while the app is open would not be shown.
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

/** Sets the Android channel and the colour of all notifications; called once at start. */
export const createNotificationChannel = async (given: NotificationLook): Promise<boolean> => {
  look = given;
  const channel = await Notifications.setNotificationChannelAsync(given.channelId, {
    name: given.channelName,
    importance: Notifications.AndroidImportance.HIGH,
    // Since Android 8 only the channel decides, and only when it is created for the first time.
    enableVibrate: true,
    vibrationPattern: [0, 300],
  });
  return channel !== null;
};

const schedule = (notification: LocalNotification, trigger: Notifications.NotificationTriggerInput) =>
  Notifications.scheduleNotificationAsync({ ...requestOf(notification), trigger });

/** Returns the notification's id. */
export const presentLocalNotification = (notification: LocalNotification): Promise<string> =>
  schedule(notification, Platform.OS === 'android' && look ? { channelId: look.channelId } : null);

/** Replaces a scheduled notification with the same id. */
export const scheduleLocalNotification = (notification: LocalNotification, date: Date): Promise<string> =>
  schedule(notification, {
    type: Notifications.SchedulableTriggerInputTypes.DATE,
    date,
    channelId: look?.channelId,
  });

export const cancelScheduledNotification = (id: string | number): Promise<void> =>
  Notifications.cancelScheduledNotificationAsync(String(id));

/** Removes a notification that is already shown. */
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

/** The notification that started the app by a tap. */
export const getInitialNotification = async (): Promise<ScheduledNotification | null> => {
  const response = Notifications.getLastNotificationResponse();
  // After an update the app restarts, and would find the same tap again.
  Notifications.clearLastNotificationResponse();
  return response ? notificationOf(response.notification.request) : null;
};
