export interface LocalNotification {
  id?: string | number;
  title?: string;
  message: string;
  /** Comes back when the traveller taps the notification. */
  userInfo?: Record<string, unknown>;
}

export type NotificationLook = { channelId: string; channelName: string; color: string };

export type ScheduledNotification = LocalNotification & { id: string };
