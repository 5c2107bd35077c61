import { useCallback, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import { isNowHeader, isPassage, type DepartureListItem } from './items';

/** How far one view begins below another. */
const distance = (upper: View | null, lower: View | null) =>
  upper && lower ? lower.getBoundingClientRect().top - upper.getBoundingClientRect().top : 0;

/** A finger that only touched the list has not moved it. */
const DRAG_THRESHOLD = 20;

/**
 * Keeps the board at the line "now". What has left comes in above the first rows without moving them; later each ride
 * that leaves glides up over the line. Who has scrolled to something else is left there.
 */
export const useBoardStart = (items: DepartureListItem[]) => {
  const list = useRef<FlatList<DepartureListItem>>(null);
  const first = useRef<View>(null);
  const now = useRef<View>(null);
  /** How far the list is scrolled when it begins with what leaves next; unknown while it has no rows. */
  const start = useRef<number>(undefined);
  const hasLeftStart = useRef(false);
  const scrolled = useRef(0);

  const scrollToStart = (animated = false) => {
    const offset = distance(first.current, now.current);
    start.current = offset;
    // Even a scroll to the same place costs a browser a layout.
    if (offset || scrolled.current) list.current?.scrollToOffset({ offset, animated });
  };

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const from = start.current;
    scrolled.current = nativeEvent.contentOffset.y;
    hasLeftStart.current = from !== undefined && Math.abs(scrolled.current - from) > DRAG_THRESHOLD;
  }, []);

  const stay = useEffectEvent((shown: DepartureListItem[]) => {
    if (!shown.some(isPassage)) {
      start.current = undefined;
      hasLeftStart.current = false;
      return;
    }
    if (hasLeftStart.current) return;
    // Measuring in the same frame as the new rows would force a second layout.
    if (start.current) requestAnimationFrame(() => scrollToStart(true));
    else scrollToStart();
  });
  useLayoutEffect(() => stay(items), [items]);

  const line = items.findIndex(isNowHeader);
  const refAt = useCallback(
    (index: number) => {
      if (index === 0) return first;
      return index === line ? now : undefined;
    },
    [line],
  );
  return {
    list,
    refAt,
    onScroll,
    scrollToStart,
    rowsAfterNow: line < 0 ? undefined : items.length - line - 1,
  };
};
