import { AccessibilityInfo } from 'react-native';

let wantsLess = false;
const note = (isReduced: boolean) => {
  wantsLess = isReduced;
};
AccessibilityInfo.isReduceMotionEnabled()
  .then(note)
  .catch(() => undefined);
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** The phone's setting for reduced motion. */
export const prefersLessMotion = (): boolean => wantsLess;
