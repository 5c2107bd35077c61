import { prefersLessMotion } from '@/device/motion';
import type { SheetIndex } from './types';

/** Quick at first, then settling: a sheet that was pushed. */
const EASE = 'cubic-bezier(0.2, 0.8, 0.2, 1)';

/** Lets the browser itself move an element to its new place in so many milliseconds. */
export const glide = (element: HTMLElement, style: Partial<CSSStyleDeclaration>, duration: number) => {
  const how = duration && !prefersLessMotion() ? `${duration}ms ${EASE}` : '0s';
  Object.assign(element.style, { transition: `transform ${how}, opacity ${how}`, ...style });
};

type Follower = (index: number, duration: number) => void;

/** The animated index in the browser: followers get each movement once, as its target and duration. */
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
