import { recordAction } from './simulated/phone';

export const vibrate = (milliseconds: number) => {
  recordAction('vibrated', milliseconds);
  // Browsers refuse, with a warning, before the first press in a page.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(milliseconds);
};
