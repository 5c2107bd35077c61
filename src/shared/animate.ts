import { prefersLessMotion } from '@/device/motion';
import { pauseOutOfView } from './motion/pauseOutOfView';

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
  const element = view as HTMLElement | null;
  // Tests have no animations.
  if (!element?.animate) return undefined;
  if (isNeeded || !prefersLessMotion()) {
    const movement = element.animate(frames, timing);
    if (timing.iterations === Infinity) pauseOutOfView(element, movement);
    return movement;
  }
  return (timing.iterations ?? 1) > 1
    ? undefined
    : element.animate(frames, { ...timing, duration: 0, delay: 0 });
};

/** The duration in milliseconds; 0 with reduced motion. */
export const movingFor = (duration: number) => (prefersLessMotion() ? 0 : duration);
