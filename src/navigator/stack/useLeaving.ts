import { cloneElement, useEffect, useLayoutEffect, useRef, useState, type ReactElement } from 'react';
import { prefersLessMotion } from '@/device/motion';
import type { CardProps } from './Card';
import { DURATION } from './movements';

type CardElement = ReactElement<CardProps>;

/** The card that was on top and has been closed, as it was drawn last, for as long as it is on its way out. */
export const useLeaving = (cards: CardElement[]) => {
  const top = cards.at(-1)!;
  const drawn = useRef(top);
  const [topKey, setTopKey] = useState(top.key);
  const [leaving, setLeaving] = useState<CardElement>();

  if (topKey !== top.key) {
    setTopKey(top.key);
    const hasGone = cards.every(({ key }) => key !== topKey);
    // oxlint-disable-next-line react/refs -- what was drawn last is just what has to stay a little longer
    setLeaving(hasGone && !prefersLessMotion() ? drawn.current : undefined);
  }
  useLayoutEffect(() => {
    drawn.current = top;
  });
  useEffect(() => {
    if (!leaving) return;
    const timer = setTimeout(() => setLeaving(undefined), DURATION);
    return () => clearTimeout(timer);
  }, [leaving]);

  return leaving && cloneElement(leaving, { isLeaving: true });
};
