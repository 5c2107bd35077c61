import type { Haptic } from './types/haptics';
import { recordAction } from './simulated/phone';

export type { Haptic };

// Pages can only make the whole phone vibrate, which is too strong for feedback on a press.
export const playHaptic = (haptic: Haptic, _options?: { enableVibrateFallback?: boolean }) =>
  recordAction('haptic', haptic);
