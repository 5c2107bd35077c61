import { prefersLessMotion } from '@/device/motion';
import type { SheetIndex } from './types';

/** Starts fast and slows down. */
const EASE = 'cubic-bezier(0.2, 0.8, 0.2, 1)';

/** Animates an element by a CSS transition. */
export const glide = (element: HTMLElement, style: Partial<CSSStyleDeclaration>, duration: number) => {
  const how = duration && !prefersLessMotion() ? `${duration}ms ${EASE}` : '0s';
  Object.assign(element.style, { transition: `transform ${how}, opacity ${how}`, ...style });
};

type Follower = (index: number, duration: number) => void;

/** The animated index in a browser: followers get the target and the duration of each movement. */
export class GlidingIndex implements SheetIndex {
  private followers = new Set<Follower>();

  constructor(public value = -1) {}

  move(index: number, duration: number) {
    this.value = index;
    this.followers.forEach(follower => follower(index, duration));
  }

  follow(follower: Follower) {
    this.followers.add(follower);
    follower(this.value, 0);
    return () => void this.followers.delete(follower);
  }
}
