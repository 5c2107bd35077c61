export interface LocalNotification {
  id?: string | number;
  title?: string;
  message: string;
  /** Passed to the app when the notification is tapped. */
  userInfo?: Record<string, unknown>;
}

export type NotificationLook = { channelId: string; channelName: string; color: string };

export type ScheduledNotification = LocalNotification & { id: string };
