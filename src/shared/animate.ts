import { prefersLessMotion } from '@/device/motion';

/**
 * Starts an animation that the browser runs by itself. With reduced motion an element jumps to its end and endless
 * animations do not run, unless `isNeeded`.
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

/** How long a movement of the app's own takes, in milliseconds. */
export const movingFor = (duration: number) => (prefersLessMotion() ? 0 : duration);
