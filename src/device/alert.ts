import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import type { AlertLook } from './types/alert';

export type { AlertLook };

export type { AlertButton, AlertOptions };

/** The phone's own alert. Without buttons it has one that closes it. */
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
): void => Alert.alert(title, message, buttons, options);

/** Alerts of the browser take the app's look; phones draw their own. */
export const styleAlerts = (_look: AlertLook): void => undefined;
