import { Children, useRef, useState, type ReactNode } from 'react';
import {
  Platform,
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { Bullets } from '@/shared/Bullets';
import type { TextKey } from '@/utils/translate';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  itemWidth: number;
  itemSpacing: number;
  /** How far the carousel extends beyond its left edge. */
  overflowPaddingLeft?: number;
  showBullets?: boolean;
  /** The label of the page indicator; without it there is none for screen readers. */
  bulletsAccessibilityLabelWithCurrentAndMax?: TextKey;
}

/** Room for a browser's focus ring, and for the shadow below the card under the mouse. */
const RING = { above: 4, below: 8 };
const isWeb = Platform.OS === 'web';
const snapping = (isWeb ? { scrollSnapType: 'x mandatory' } : {}) as ViewStyle;
const snapped = (isWeb ? { scrollSnapAlign: 'start' } : {}) as ViewStyle;

/** Scrolls horizontally from card to card. */
export const Carousel = ({
  children,
  style,
  itemWidth,
  itemSpacing,
  overflowPaddingLeft = 0,
  showBullets = true,
  bulletsAccessibilityLabelWithCurrentAndMax,
}: Props) => {
  const [index, setIndex] = useState(0);
  const strip = useRef<ScrollView>(null);
  const cards = Children.toArray(children);
  const interval = itemWidth + itemSpacing;
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIndex(Math.round(nativeEvent.contentOffset.x / interval));

  // With scroll snapping, browsers don't fully show a narrow card that gets the keyboard focus.
  const showFocused = (position: number) =>
    isWeb && {
      onKeyUp: ({ key }: KeyboardEvent) =>
        key === 'Tab' && strip.current?.scrollTo({ x: position * interval, animated: false }),
    };

  return (
    <View style={[style, { marginLeft: -overflowPaddingLeft }]}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={interval}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        style={[
          snapping,
          isWeb && ({ scrollPaddingLeft: overflowPaddingLeft } as ViewStyle),
          { marginTop: -RING.above, marginBottom: -RING.below },
        ]}
        contentContainerStyle={{
          paddingTop: RING.above,
          paddingBottom: RING.below,
          paddingLeft: overflowPaddingLeft,
          paddingRight: 2 * overflowPaddingLeft,
        }}
      >
        {cards.map((card, position) => (
          <View
            key={position}
            {...showFocused(position)}
            style={[snapped, { width: itemWidth, marginRight: itemSpacing, alignItems: 'center' }]}
          >
            {card}
          </View>
        ))}
      </ScrollView>
      {showBullets && bulletsAccessibilityLabelWithCurrentAndMax && (
        <Bullets
          index={Math.min(index, cards.length - 1)}
          max={cards.length}
          accessibilityLabelWithCurrentAndMax={bulletsAccessibilityLabelWithCurrentAndMax}
          style={{ marginTop: 12 }}
        />
      )}
    </View>
  );
};
