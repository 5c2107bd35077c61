import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import { notePress, readPress } from '@/utils/doubleTap';
import { cancelButton } from './parts/cancelButton';
import type { AlertLook } from './types/alert';

export type { AlertButton, AlertLook };

/** Android's back button closes an alert unless its options say otherwise. */
const closing = (button?: AlertButton): AlertOptions | undefined =>
  button && { cancelable: true, onDismiss: () => button.onPress?.() };

const noted = (button: AlertButton): AlertButton => ({
  ...button,
  onPress: () => {
    notePress(readPress());
    button.onPress?.();
  },
});

/** The system's alert. Without `buttons` it has an OK button. */
export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions | undefined = closing(cancelButton(buttons)),
): void => Alert.alert(title, message, buttons.map(noted), options);

/** Only the browser's alerts need the app's theme. */
export const styleAlerts = (_look: AlertLook): void => undefined;
