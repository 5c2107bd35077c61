import { announceForAccessibility } from '@/device/screenReader';
import { isIOS } from '@/store/deviceInfo';

/** Delayed on Android, whose screen reader drops announcements while the list changes. */
export const announceAction = (text: string) => {
  if (isIOS()) announceForAccessibility(text);
  else setTimeout(() => announceForAccessibility(text), 1000);
};
