import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';
import { deviceClass } from '@/store/deviceInfo';
import { getRowVisibility, topOfRow, type RowVisibility } from './rowVisibility';

interface Options {
  /** The index of the vehicle's next stop; -1 if unknown. */
  highlightedIndex: number;
  /** The number of stops; 0 while they load. */
  count: number;
  /** The visible height of the list; undefined while the panel is closed. */
  visibleHeight?: number;
}

/** In milliseconds. Phones need this long to measure the rows. */
const FIRST_SCROLL = Platform.OS === 'ios' ? 1500 : 2500;

/** Scrolls to the vehicle's next stop: once automatically, then on request. */
export const useNextStopScroll = ({ highlightedIndex, count, visibleHeight }: Options) => {
  const list = useRef<ScrollView>(null);
  const heights = useRef<number[]>([]);
  /** The height of the content above the first stop. */
  const headHeight = useRef(0);
  const offset = useRef(0);
  const hasScrolled = useRef(false);
  const [position, setPosition] = useState<RowVisibility>('VISIBLE');

  const scrollToHighlighted = () =>
    list.current?.scrollTo({
      y: headHeight.current + topOfRow(heights.current, highlightedIndex),
      animated: true,
    });

  const locate = useCallback(() => {
    if (deviceClass === 'low' || !visibleHeight) return;
    const view = { offset: offset.current - headHeight.current, height: visibleHeight };
    setPosition(getRowVisibility(heights.current, highlightedIndex, view));
  }, [highlightedIndex, visibleHeight]);
  useEffect(locate, [locate]);

  const scrollAtFirst = useEffectEvent(() => {
    hasScrolled.current = true;
    // Not if the traveller has already scrolled.
    if (!offset.current) scrollToHighlighted();
  });
  const isAtStart = useEffectEvent(() => highlightedIndex === 0);
  useEffect(() => {
    if (!count || hasScrolled.current || isAtStart()) return;
    const timer = setTimeout(() => scrollAtFirst(), FIRST_SCROLL);
    return () => clearTimeout(timer);
  }, [count]);

  return {
    position,
    scrollToHighlighted,
    updateHeadHeight: useCallback((height: number) => {
      headHeight.current = height;
    }, []),
    updateHeightAtIndex: useCallback((index: number, height: number) => {
      heights.current[index] = height;
    }, []),
    listProps: {
      ref: list,
      scrollEventThrottle: 200,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
        locate();
      },
    },
  };
};
