import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import { isUnreadAnswer } from '@/utils/doubleTap';
import { cancelButton } from './parts/cancelButton';
import type { AlertLook } from './types/alert';

export type { AlertButton, AlertLook };

/** Android's back button closes an alert unless its options say otherwise. */
const closing = (button?: AlertButton): AlertOptions | undefined =>
  button && { cancelable: true, onDismiss: () => button.onPress?.() };

/**
 * The system's alert. Without `buttons` it has an OK button. The second press of a double tap may answer it before
 * anybody has read it: since the system has closed it by then, it is shown again.
 */
export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions | undefined = closing(cancelButton(buttons)),
): void => {
  const onceRead = (goOn?: () => void) => () => (isUnreadAnswer(show) ? show() : goOn?.());
  const show = () =>
    Alert.alert(
      title,
      message,
      buttons.map(button => ({ ...button, onPress: onceRead(button.onPress) })),
      options && { ...options, onDismiss: onceRead(options.onDismiss) },
    );
  show();
};

/** Only the browser's alerts need the app's theme. */
export const styleAlerts = (_look: AlertLook): void => undefined;
