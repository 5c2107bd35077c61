import { useContext } from 'react';
import { Animated, FlatList, Platform, useAnimatedValue, useWindowDimensions } from 'react-native';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import { isIOS } from '@/store/deviceInfo';
import { SidewaysOffset } from './Pinned';
import type { ScrollerProps } from './partProps';

const ROW_HEIGHT = 100;

/** All rows share one horizontal scroll view, inside a vertical list. */
export const TimetableScroller = ({ rows, head, renderRow }: ScrollerProps) => {
  const { width } = useWindowDimensions();
  const { screenReaderEnabled } = useContext(AccessibilityContext);
  const offset = useAnimatedValue(0);
  return (
    <SidewaysOffset value={offset}>
      <Animated.ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: true,
        })}
      >
        <FlatList
          data={rows}
          ListHeaderComponent={head}
          // A stop at which the line calls twice has two rows.
          keyExtractor={({ stopId }, index) => `${stopId}-${index}`}
          renderItem={({ item, index }) => renderRow(item, index)}
          getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
          windowSize={8}
          initialNumToRender={isIOS() ? 8 : 15}
          maxToRenderPerBatch={isIOS() ? 15 : 20}
          removeClippedSubviews={Platform.OS === 'android' || !screenReaderEnabled}
          bounces={false}
          contentContainerStyle={{ minWidth: width, paddingBottom: 48 }}
        />
      </Animated.ScrollView>
    </SidewaysOffset>
  );
};
