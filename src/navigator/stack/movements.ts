import type { StackNavigationOptions } from '@react-navigation/stack';
import { animate } from '@/shared/animate';

/** In milliseconds. */
export const DURATION = 260;

/** In a wide window, a `panel` appears beside the map of the screen below it. */
export type Movement = 'fade' | 'rise' | 'slide' | 'panel' | 'none';

/** The animation of a screen. In a wide window it fades, since the distance would be too long. */
export const movementOf = (
  { animation, presentation }: StackNavigationOptions,
  isWide: boolean,
): Movement => {
  if (animation === 'none') return 'none';
  if (animation === 'fade' || isWide) return 'fade';
  return presentation === 'modal' ? 'rise' : 'slide';
};

/** With a moving screen, the one below stays visible until the end; with a fading one it is hidden at once. */
export const isMoving = (movement: Movement) => movement === 'rise' || movement === 'slide';

const inPlace: Keyframe = { transform: 'none' };
const entrances: Partial<Record<Movement, Keyframe[]>> = {
  fade: [{ opacity: 0.3 }, { opacity: 1 }],
  rise: [{ transform: 'translateY(100%)' }, inPlace],
  slide: [{ transform: 'translateX(100%)' }, inPlace],
};

export const comeIn = (card: HTMLElement | null, movement: Movement) => {
  const entrance = entrances[movement];
  if (entrance) animate(card, entrance, { duration: DURATION, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' });
};

export const goOut = (card: HTMLElement | null, movement: Movement) => {
  const entrance = entrances[movement];
  if (!entrance) return;
  animate(card, entrance.toReversed(), {
    duration: DURATION,
    easing: 'cubic-bezier(0.4, 0, 1, 1)',
    fill: 'forwards',
  });
};
