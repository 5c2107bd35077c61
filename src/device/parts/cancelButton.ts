import type { AlertButton } from 'react-native';

/** The button that Android's back button triggers: the one that cancels, or the only one. */
export const cancelButton = (buttons: AlertButton[] = [{}]): AlertButton | undefined =>
  buttons.find(({ style }) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined);
