import { useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { accessibilityProps } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { ArrowDown, ArrowUp } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';

interface Props {
  isVisible: boolean;
  /** The direction of the next stop. */
  visual: 'UP' | 'DOWN';
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

const useStyles = createStyleSheetHook('scrolltohighlighted', ({ scrollToPosition }) => ({
  button: {
    padding: 8,
    borderRadius: 8,
    backgroundColor: scrollToPosition.background,
    ...(Platform.OS === 'ios'
      ? { boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)' }
      : { borderWidth: 2, borderColor: scrollToPosition.border }),
  },
}));

/** Scrolls to the vehicle's next stop; shown while that isn't visible. */
export const ScrollToHighlightedButton = ({ isVisible, visual, onPress, style }: Props) => {
  const styles = useStyles();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: isVisible ? 1 : 0,
      duration: 100,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [opacity, isVisible]);

  const Arrow = visual === 'UP' ? ArrowUp : ArrowDown;
  return (
    <Animated.View
      {...accessibilityProps({ accessibilityElementsHidden: !isVisible })}
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[{ opacity }, style]}
    >
      <SafeTouchable
        accessibilityRole="button"
        accessibilityLabel={t('follow_ride_next_stop')}
        activeOpacity={0.75}
        disabled={!isVisible}
        onPress={onPress}
        style={styles.button}
      >
        <Arrow large />
      </SafeTouchable>
    </Animated.View>
  );
};
