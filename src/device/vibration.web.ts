import { recordAction } from './simulated/phone';

export const vibrate = (milliseconds: number) => {
  recordAction('vibrated', milliseconds);
  // Browsers refuse, with a warning, until the page was touched once.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(milliseconds);
};
