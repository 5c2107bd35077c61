import { noteDeed } from './simulated/phone';

export const vibrate = (pattern: number | number[], _repeat = false) => {
  noteDeed('vibrated', pattern);
  // Browsers refuse, with a warning, until the page was touched once.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(pattern);
};

export const stopVibration = () => void navigator.vibrate?.(0);
