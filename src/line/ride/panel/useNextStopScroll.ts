import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';
import { deviceClass } from '@/store/deviceInfo';
import { getHighlightedPosition, topOfRow, type HighlightedPosition } from './highlightedPosition';

interface Options {
  /** The vehicle's next stop; -1 without one. */
  highlightedIndex: number;
  /** How many stops are listed; none while they load. */
  count: number;
  /** How much of the list shows; unknown while the panel is at its lowest point. */
  visibleHeight?: number;
}

/** Until then a phone may still be measuring the rows. */
const FIRST_SCROLL = Platform.OS === 'ios' ? 1500 : 2500;

/** Scrolls a list of stops to the vehicle's next one: once by itself, then when asked. */
export const useNextStopScroll = ({ highlightedIndex, count, visibleHeight }: Options) => {
  const list = useRef<ScrollView>(null);
  const heights = useRef<number[]>([]);
  /** Of what stands above the first stop. */
  const headHeight = useRef(0);
  const offset = useRef(0);
  const hasScrolled = useRef(false);
  const [position, setPosition] = useState<HighlightedPosition>('VISIBLE');

  const scrollToHighlighted = () =>
    list.current?.scrollTo({
      y: headHeight.current + topOfRow(heights.current, highlightedIndex),
      animated: true,
    });

  const locate = useCallback(() => {
    if (deviceClass === 'low' || !visibleHeight) return;
    const view = { offset: offset.current - headHeight.current, height: visibleHeight };
    setPosition(getHighlightedPosition(heights.current, highlightedIndex, view));
  }, [highlightedIndex, visibleHeight]);
  useEffect(locate, [locate]);

  const scrollAtFirst = useEffectEvent(() => {
    hasScrolled.current = true;
    // Who has begun to read is left alone.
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
