export interface PushMessage {
  id: string;
  title: string;
  sentDate: string;
  isRead: boolean;
  extras?: Record<string, string>;
}

export interface PushEvents {
  notificationResponse: { pushPayload: unknown; isForeground: boolean; actionId?: string };
  deepLink: { deepLink: string };
  displayMessageCenter: { messageId?: string };
  pushReceived: object;
  channelCreated: { channelId: string };
  pushTokenReceived: object;
  notificationStatusChanged: { isUserOptedIn: boolean };
  messageCenterUpdated: { messageUnreadCount: number; messageCount: number };
}

export type PushFeature = 'push' | 'message_center' | 'analytics';

export interface PushSettings {
  appKey: string;
  appSecret: string;
  site: 'eu';
  android: { icon: string; accentColor: string; defaultChannelId: string };
  urlAllowList: string[];
}
