import { cloneElement, useLayoutEffect, useRef, useState, type ReactElement } from 'react';
import { prefersLessMotion } from '@/device/motion';
import type { CardProps } from './Card';
import { goesOut } from './movements';

type CardElement = ReactElement<CardProps>;

/** The last top screen after it was closed, until it has moved out. */
export const useLeaving = (cards: CardElement[]) => {
  const top = cards.at(-1)!;
  const drawn = useRef(top);
  const [kept, setKept] = useState<CardElement>();

  // Refs instead of state during the render: a stack with new screens creates new keys at each attempt to render.
  /* oxlint-disable react/refs -- needs the cards of the previous commit */
  const before = drawn.current;
  const hasGone = cards.every(({ key }) => key !== before.key);
  const next = hasGone && goesOut(before.props.movement) && !prefersLessMotion() ? before : undefined;
  const leaving = before.key === top.key ? kept : next;

  useLayoutEffect(() => {
    drawn.current = top;
  });
  useLayoutEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- a render that was thrown away must not count
    setKept(leaving);
  }, [leaving]);

  // Another screen may have been closed meanwhile.
  const onGone = () => setKept(current => (current === leaving ? undefined : current));
  return leaving && cloneElement(leaving, { isLeaving: true, onGone });
};
