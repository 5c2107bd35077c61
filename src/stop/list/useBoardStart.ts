import { useCallback, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';
import { isNowHeader, isPassage, type DepartureListItem } from './items';

/** The vertical distance between the top edges of two views. */
const distance = (upper: View | null, lower: View | null) =>
  upper && lower ? lower.getBoundingClientRect().top - upper.getBoundingClientRect().top : 0;

/** In points. Smaller movements don't count as scrolling. */
const DRAG_THRESHOLD = 20;

/**
 * Keeps the list scrolled to the "now" marker: past departures are inserted above without moving the visible rows,
 * and later ones slide up when they leave. Stops when the traveller has scrolled elsewhere.
 */
export const useBoardStart = (items: DepartureListItem[]) => {
  const list = useRef<FlatList<DepartureListItem>>(null);
  const first = useRef<View>(null);
  const now = useRef<View>(null);
  /** The scroll offset of the "now" marker; undefined while there are no rows. */
  const start = useRef<number>(undefined);
  const hasLeftStart = useRef(false);
  const scrolled = useRef(0);

  const scrollToStart = (animated = false) => {
    const offset = distance(first.current, now.current);
    start.current = offset;
    // Browsers need a layout even for scrolling to the same offset.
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
    // In the next frame, since measuring new rows in the same one would force a second layout.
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
