import type { NotificationSettings } from 'react-native-permissions';

export interface NotificationPermission {
  status: PermissionStatus;
  /** Can be switched off separately on iOS. */
  settings: Pick<NotificationSettings, 'alert' | 'badge' | 'sound'>;
}

/** "denied": not allowed, but the system can ask again. "blocked": can only be changed in the settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'limited' | 'unavailable';

export type PhonePermission = 'location' | 'locationAlways' | 'bluetooth';

export type SettingsPage = 'application' | 'alarms' | 'location';
