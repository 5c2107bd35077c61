import type { StackNavigationOptions } from '@react-navigation/stack';
import { animate } from '@/shared/animate';

/** In milliseconds. */
export const DURATION = 260;

export type Movement = 'rise' | 'slide' | 'shift' | 'none';

/** The animation of a screen. In a wide window it only moves a little, since the distance would be too long. */
export const movementOf = (
  { animation, presentation }: StackNavigationOptions,
  isWide: boolean,
): Movement => {
  if (animation === 'none') return 'none';
  if (isWide) return 'shift';
  return presentation === 'modal' ? 'rise' : 'slide';
};

/** A closed screen moves away, but not in a wide window, where the one below is there at once. */
export const goesOut = (movement: Movement) => movement !== 'none' && movement !== 'shift';

const inPlace: Keyframe = { transform: 'none' };
const entrances: Partial<Record<Movement, Keyframe[]>> = {
  rise: [{ transform: 'translateY(100%)' }, inPlace],
  slide: [{ transform: 'translateX(100%)' }, inPlace],
  shift: [{ transform: 'translateX(12px)' }, inPlace],
};

const entering = { duration: DURATION, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' };
const leaving = { duration: DURATION, easing: 'cubic-bezier(0.4, 0, 1, 1)' };

export const comeIn = (card: HTMLElement | null, movement: Movement) => {
  const entrance = entrances[movement];
  // In a wide window only what is below the header moves, so that the screen covers the last one from the start.
  if (entrance) animate(movement === 'shift' ? card?.lastElementChild : card, entrance, entering);
};

export const goOut = (card: HTMLElement | null, movement: Movement, onEnd?: () => void) => {
  const entrance = entrances[movement];
  const exit = entrance && animate(card, entrance.toReversed(), { ...leaving, fill: 'forwards' });
  exit?.addEventListener('finish', () => onEnd?.());
};

/** The place of the screen below, which moves a little in the same direction. */
const aside: Keyframe = { transform: 'translateX(-24%)' };
const shown: Keyframe = { contentVisibility: 'visible' };

/** The screen below stays visible until it is covered. */
export const makeWay = (card: HTMLElement | null, movement?: Movement) => {
  // Two animations, since the browser only draws transforms without the help of the page's scripts.
  if (movement && goesOut(movement)) animate(card, [shown, shown], { duration: DURATION });
  if (movement === 'slide') animate(card, [inPlace, aside], entering);
};

export const returnBelow = (card: HTMLElement | null, movement?: Movement) => {
  if (movement === 'slide') animate(card, [aside, inPlace], leaving);
};
