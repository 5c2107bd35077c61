import type { AlertButton, AlertOptions } from 'react-native';
import type { AlertLook } from './types/alert';
import { cancelButton } from './parts/cancelButton';
import { openDialog, styleDialogs } from './simulated/dialog';

export type { AlertButton, AlertLook };

export const styleAlerts = (look: AlertLook): void => styleDialogs(look);

/** Closed by its buttons, by Escape and by the simulated back button. */
export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options?: AlertOptions,
): void => {
  const button = cancelButton(buttons);
  const { cancelable, onDismiss } = options ?? { cancelable: Boolean(button), onDismiss: button?.onPress };
  const onEscape = cancelable ? () => onDismiss?.() : undefined;
  const { addButton } = openDialog({ role: 'alertdialog', title, message, onEscape });
  const shown = buttons.map(({ text = 'OK', onPress, style }) => {
    const button = addButton(text, onPress, style !== 'cancel');
    if (style === 'destructive') button.style.color = 'light-dark(#c62828, #ff8a80)';
    return button;
  });
  shown[0]?.focus();
};
