import { Alert, type AlertButton, type AlertOptions } from 'react-native';

export type { AlertButton, AlertOptions };
export interface AlertLook {
  background: string;
  text: string;
  accent: string;
  fontFamily: string;
  /** Of titles and of what an alert suggests: a browser would thicken the other one, badly. */
  boldFontFamily: string;
}

/** The phone's own alert. Without buttons it has one that closes it. */
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
): void => Alert.alert(title, message, buttons, options);

/** Alerts of the browser take the app's look; phones draw their own. */
export const styleAlerts = (_look: AlertLook): void => undefined;
