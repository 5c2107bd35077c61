import { Children, useState, type ReactNode } from 'react';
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
  /** How far it reaches out to the left of its place. */
  overflowPaddingLeft?: number;
  showBullets?: boolean;
  /** Without it nothing tells the position. */
  bulletsAccessibilityLabelWithCurrentAndMax?: TextKey;
}

const isWeb = Platform.OS === 'web';
const snapping = (isWeb ? { scrollSnapType: 'x mandatory' } : {}) as ViewStyle;
const snapped = (isWeb ? { scrollSnapAlign: 'start' } : {}) as ViewStyle;

/** Cards side by side. It comes to rest on whole ones and tells which one is in view. */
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
  const cards = Children.toArray(children);
  const interval = itemWidth + itemSpacing;
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setIndex(Math.round(nativeEvent.contentOffset.x / interval));

  return (
    <View style={[style, { marginLeft: -overflowPaddingLeft }]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={interval}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        style={[snapping, isWeb && ({ scrollPaddingLeft: overflowPaddingLeft } as ViewStyle)]}
        contentContainerStyle={{ paddingLeft: overflowPaddingLeft, paddingRight: 2 * overflowPaddingLeft }}
      >
        {cards.map((card, position) => (
          <View
            key={position}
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
