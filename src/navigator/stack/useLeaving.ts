import { cloneElement, useEffect, useLayoutEffect, useRef, useState, type ReactElement } from 'react';
import { prefersLessMotion } from '@/device/motion';
import type { CardProps } from './Card';

type CardElement = ReactElement<CardProps>;

/** In milliseconds, for screens without an animation; others tell when it has ended. */
const LONGEST = 2000;

/** The last top screen after it was closed, so that it can be animated out. */
export const useLeaving = (cards: CardElement[]) => {
  const top = cards.at(-1)!;
  const drawn = useRef(top);
  const [kept, setKept] = useState<CardElement>();

  // Refs instead of state during the render: a stack with new screens creates new keys at each attempt to render.
  /* oxlint-disable react/refs -- needs the cards of the previous commit */
  const before = drawn.current;
  const hasGone = cards.every(({ key }) => key !== before.key);
  const next = hasGone && !prefersLessMotion() ? before : undefined;
  const leaving = before.key === top.key ? kept : next;
  /* oxlint-enable react/refs */

  useLayoutEffect(() => {
    drawn.current = top;
  });
  useLayoutEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- a render that was thrown away must not count
    setKept(leaving);
  }, [leaving]);
  useEffect(() => {
    if (!kept) return;
    const timer = setTimeout(() => setKept(undefined), LONGEST);
    return () => clearTimeout(timer);
  }, [kept]);

  return leaving && cloneElement(leaving, { isLeaving: true, onGone: () => setKept(undefined) });
};
