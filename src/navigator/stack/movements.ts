import type { StackNavigationOptions } from '@react-navigation/stack';

/** Milliseconds for a screen to come or go. */
export const DURATION = 200;

const inPlace: Keyframe = { opacity: 1, transform: 'none' };
const entrances: Record<'fade' | 'rise' | 'slide', Keyframe[]> = {
  fade: [{ opacity: 0 }, { opacity: 1 }],
  rise: [{ opacity: 0, transform: 'translateY(8%)' }, inPlace],
  slide: [{ opacity: 0, transform: 'translateX(48px)' }, inPlace],
};

/** How a screen comes in, or goes back the same way; nothing for one that just stands there. */
export const movementOf = (
  { animation, presentation }: StackNavigationOptions,
  isLeaving: boolean,
): Keyframe[] | undefined => {
  if (animation === 'none') return undefined;
  const kind = animation === 'fade' ? 'fade' : presentation === 'modal' ? 'rise' : 'slide';
  return isLeaving ? entrances[kind].toReversed() : entrances[kind];
};
