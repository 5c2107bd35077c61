import { AccessibilityInfo } from 'react-native';

let wantsLess = false;
const note = (isReduced: boolean) => {
  wantsLess = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled()
  .then(note)
  .catch(() => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** Whether the traveller has asked the phone for less motion. */
export const prefersLessMotion = (): boolean => wantsLess;
