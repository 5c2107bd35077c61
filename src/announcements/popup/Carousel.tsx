import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Animated, Platform, useWindowDimensions, type ScrollView } from 'react-native';
import { useCorrectedSafeAreaInsets } from '@/shared/dialogLayout';

export interface CarouselCommands {
  goTo: (index: number) => void;
}

interface Props {
  ref: Ref<CarouselCommands>;
  cards: ReactNode[];
  onIndexChange: (index: number) => void;
}

/** The scale of the cards beside the current one; below, how far they are moved inwards. */
const SCALE = 0.85;
const OFFSET = 60;

/** One card per page, with a part of the neighbours visible. */
export const Carousel = ({ ref, cards, onIndexChange }: Props) => {
  const { left } = useCorrectedSafeAreaInsets();
  const width = useWindowDimensions().width - left;
  const scroller = useRef<ScrollView>(null);
  const [position] = useState(() => new Animated.Value(0));
  useImperativeHandle(ref, () => ({
    goTo: index => scroller.current?.scrollTo({ x: index * width, animated: true }),
  }));

  const look = (index: number) => {
    const inputRange = [index - 1, index, index + 1].map(page => page * width);
    const between = (outputRange: number[]) =>
      position.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
    return {
      width,
      flexGrow: 1,
      transform: [{ translateX: between([-OFFSET, 0, OFFSET]) }, { scale: between([SCALE, 1, SCALE]) }],
    };
  };

  return (
    <Animated.ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: position } } }], {
        useNativeDriver: Platform.OS !== 'web',
        listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) => {
          const page = Math.round(nativeEvent.contentOffset.x / width);
          onIndexChange(Math.max(0, Math.min(page, cards.length - 1)));
        },
      })}
      style={{ flexGrow: 0, flexShrink: 1 }}
    >
      {cards.map((card, index) => (
        <Animated.View key={index} style={look(index)}>
          {card}
        </Animated.View>
      ))}
    </Animated.ScrollView>
  );
};
