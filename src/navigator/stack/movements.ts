import type { StackNavigationOptions } from '@react-navigation/stack';
import { animate } from '@/shared/animate';

/** In milliseconds. */
export const DURATION = 260;

export type Movement = 'fade' | 'rise' | 'slide' | 'shift' | 'none';

/** The animation of a screen. In a wide window it only moves a little, since the distance would be too long. */
export const movementOf = (
  { animation, presentation }: StackNavigationOptions,
  isWide: boolean,
): Movement => {
  if (animation === 'none') return 'none';
  if (isWide) return 'shift';
  if (animation === 'fade') return 'fade';
  return presentation === 'modal' ? 'rise' : 'slide';
};

/** A closed screen moves away, but not in a wide window, where the one below is there at once. */
export const goesOut = (movement: Movement) => movement !== 'none' && movement !== 'shift';

const inPlace: Keyframe = { transform: 'none' };
const entrances: Partial<Record<Movement, Keyframe[]>> = {
  fade: [{ opacity: 0 }, { opacity: 1 }],
  rise: [{ transform: 'translateY(100%)' }, inPlace],
  slide: [{ transform: 'translateX(100%)' }, inPlace],
  shift: [{ transform: 'translateX(12px)' }, inPlace],
};

const entering = { duration: DURATION, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' };
const leaving = { duration: DURATION, easing: 'cubic-bezier(0.4, 0, 1, 1)' };

export const comeIn = (card: HTMLElement | null, movement: Movement) => {
  const entrance = entrances[movement];
  if (entrance) animate(card, entrance, entering);
};

export const goOut = (card: HTMLElement | null, movement: Movement) => {
  const entrance = entrances[movement];
  if (entrance) animate(card, entrance.toReversed(), { ...leaving, fill: 'forwards' });
};

/** Below a sliding screen, the other one moves a little in the same direction. */
const aside = (movement: Movement): Keyframe =>
  movement === 'slide' ? { transform: 'translateX(-24%)' } : inPlace;

/** Stays visible until the screen above has covered it. */
export const makeWay = (card: HTMLElement | null, movement: Movement) => {
  const shown = { contentVisibility: 'visible' };
  if (movement !== 'none')
    animate(
      card,
      [
        { ...inPlace, ...shown },
        { ...aside(movement), ...shown },
      ],
      entering,
    );
};

export const returnBelow = (card: HTMLElement | null, movement: Movement) => {
  if (movement === 'slide') animate(card, [aside(movement), inPlace], leaving);
};
