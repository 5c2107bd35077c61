import { announceForAccessibility } from '@/device/screenReader';
import { isIOS } from '@/store/deviceInfo';

/** Android's screen reader would drop words that come while the list changes. */
export const announceAction = (text: string) => {
  if (isIOS()) announceForAccessibility(text);
  else setTimeout(() => announceForAccessibility(text), 1000);
};
