import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import { cancelButton } from './parts/cancelButton';
import type { AlertLook } from './types/alert';

export type { AlertLook };

export type { AlertButton, AlertOptions };

/** By the back button of Android, unless told otherwise. */
const closing = (button?: AlertButton): AlertOptions | undefined =>
  button && { cancelable: true, onDismiss: () => button.onPress?.() };

/** The phone's own alert. Without buttons it has one that closes it. */
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options: AlertOptions | undefined = closing(cancelButton(buttons)),
): void => Alert.alert(title, message, buttons, options);

/** Alerts of the browser take the app's look; phones draw their own. */
export const styleAlerts = (_look: AlertLook): void => undefined;
