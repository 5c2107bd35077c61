import { prefersLessMotion } from '@/device/motion';

/**
 * Lets the browser move an element by itself. Who wants less motion sees it at its end at once, and nothing that only
 * beats, unless it is needed.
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
