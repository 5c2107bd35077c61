import type { NotificationSettings } from 'react-native-permissions';

export interface NotificationPermission {
  status: PermissionStatus;
  /** What iOS lets the traveller switch off one by one. */
  settings: Pick<NotificationSettings, 'alert' | 'badge' | 'sound'>;
}

/** "denied": not allowed, but the system will still ask. "blocked": only its settings can change it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export type PhonePermission = 'location' | 'locationAlways' | 'bluetooth';

export type SettingsPage = 'application' | 'alarms' | 'location';
