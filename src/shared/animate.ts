import { prefersLessMotion } from '@/device/motion';

/**
 * Starts a browser animation. With reduced motion it jumps to the end, and endless animations don't run unless
 * `isNeeded`.
 */
export const animate = (
  view: unknown,
  frames: Keyframe[],
  timing: KeyframeAnimationOptions,
  isNeeded = false,
): Animation | undefined => {
  const element = view as Partial<HTMLElement> | null;
  if (isNeeded || !prefersLessMotion()) return element?.animate?.(frames, timing);
  return (timing.iterations ?? 1) > 1
    ? undefined
    : element?.animate?.(frames, { ...timing, duration: 0, delay: 0 });
};

/** The duration in milliseconds; 0 with reduced motion. */
export const movingFor = (duration: number) => (prefersLessMotion() ? 0 : duration);
