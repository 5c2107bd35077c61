import type { Haptic } from './types/haptics';
import { recordAction } from './simulated/phone';

export type { Haptic };

// A page can only rattle the whole phone, which is no feedback for a fingertip.
export const playHaptic = (haptic: Haptic, _options?: { enableVibrateFallback?: boolean }) =>
  recordAction('haptic', haptic);
