import { useCallback, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { animate } from './animate';
import type { SlidingRows } from './motion/types';

const topOf = (row: HTMLElement) => row.getBoundingClientRect().top;
const sliding = { duration: 250, easing: 'ease-in-out' };

/** A list inside a scroll view would cut the row that comes from below its lower edge. */
const showBeyondList = (element: HTMLElement | null): void => {
  if (!element) return;
  const { overflowY } = getComputedStyle(element);
  if (overflowY === 'visible') showBeyondList(element.parentElement);
  if (overflowY === 'hidden') animate(element, [{ overflow: 'visible' }, { overflow: 'visible' }], sliding);
};

/** Moves each row back to its old position, and animates it from there to the new one. */
export const useSlidingRows = (items: readonly unknown[]): SlidingRows => {
  const rows = useRef(new Map<string, HTMLElement>());
  const tops = useRef(new Map<string, number>());

  const rowRef = useCallback(
    (id: string) => (view: View | null) => {
      if (view) rows.current.set(id, view as unknown as HTMLElement);
      else rows.current.delete(id);
    },
    [],
  );
  const slide = useCallback(() => {
    tops.current = new Map([...rows.current].map(([id, row]) => [id, topOf(row)]));
  }, []);
  useLayoutEffect(() => {
    let list: HTMLElement | null = null;
    for (const [id, top] of tops.current) {
      const row = rows.current.get(id);
      const way = row ? top - topOf(row) : 0;
      if (!row || !way) continue;
      animate(row, [{ transform: `translateY(${way}px)` }, { transform: 'none' }], sliding);
      list = row.parentElement;
    }
    showBeyondList(list);
    tops.current.clear();
  }, [items]);

  return { rowRef, slide };
};
