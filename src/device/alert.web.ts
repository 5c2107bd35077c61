import type { AlertButton, AlertLook, AlertOptions } from './alert';
import { openDialog, plainButton } from './simulated/dialog';

export type { AlertButton, AlertLook, AlertOptions };

let look: AlertLook = {
  background: 'Canvas',
  text: 'CanvasText',
  accent: 'LinkText',
  fontFamily: 'system-ui, sans-serif',
};

export const styleAlerts = (given: AlertLook): void => {
  look = given;
};

/** Closes by a button, or by Escape when it is cancelable, as on Android. */
export const showAlert = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false, onDismiss }: AlertOptions = {},
): void => {
  const dialog = openDialog({ title, message, look, onEscape: cancelable ? () => onDismiss?.() : undefined });
  for (const { text = 'OK', onPress, style } of buttons) {
    const button = plainButton(text, look);
    if (style === 'destructive') button.style.color = '#c62828';
    if (style !== 'cancel') button.style.fontWeight = '600';
    button.addEventListener('click', () => {
      dialog.close();
      onPress?.();
    });
    dialog.actions.append(button);
  }
  dialog.actions.querySelector('button')?.focus();
};
