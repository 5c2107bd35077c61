import * as Haptics from 'expo-haptics';
import { vibrate } from './vibration';
import type { Haptic } from './types/haptics';

export type { Haptic };

const effects: Record<Haptic, () => Promise<void>> = {
  notificationSuccess: () => Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success),
  impactLight: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light),
  impactMedium: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Medium),
  impactHeavy: () => Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Heavy),
  effectClick: () => Haptics.performAndroidHapticsAsync(Haptics.AndroidHaptics.Context_Click),
  effectDoubleClick: () => Haptics.performAndroidHapticsAsync(Haptics.AndroidHaptics.Confirm),
};

/**
 * The "effect" patterns only exist on Android. A phone without haptics vibrates only if `enableVibrateFallback` is
 * set.
 */
export const playHaptic = (haptic: Haptic, { enableVibrateFallback = false } = {}) => {
  effects[haptic]().catch(() => {
    if (enableVibrateFallback) vibrate(50);
  });
};
