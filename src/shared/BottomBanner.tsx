import { useContext, type ReactElement } from 'react';
import { Animated } from 'react-native';
import { AccessibilityFocuser } from './AccessibilityFocuser';
import { createStyleSheetHook } from './createStyleSheetHook';
import { ArrowRight } from './icons';
import { useSlideIn } from './motion/useSlideIn';
import { SafeTouchable } from './SafeTouchable';
import { TabBarContext } from './TabBarContext';
import { Text } from './Text';

interface Props {
  icon: ReactElement;
  title: string;
  onPress: () => void;
  /** False if the parent already places it at the bottom. */
  pinToBottom?: boolean;
}

const useStyles = createStyleSheetHook('bottombanner', ({ messageBanner }) => ({
  strip: { width: '100%', backgroundColor: messageBanner.background },
  pinned: { position: 'absolute', left: 0, bottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 55,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  title: { flex: 1 },
  arrow: { tintColor: messageBanner.text },
}));

/** A banner that leads back to an ongoing activity. Hidden together with the tab bar. */
export const BottomBanner = ({ icon, title, onPress, pinToBottom = true }: Props) => {
  const styles = useStyles();
  const { showTabBar } = useContext(TabBarContext);
  const look = useSlideIn(showTabBar, 50);
  return (
    <Animated.View
      pointerEvents={showTabBar ? 'auto' : 'none'}
      style={[styles.strip, pinToBottom && styles.pinned, look]}
    >
      <AccessibilityFocuser>
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={title}
          style={styles.row}
          onPress={onPress}
        >
          {icon}
          <Text medium color="messageBanner.text" style={styles.title}>
            {title}
          </Text>
          <ArrowRight large style={styles.arrow} />
        </SafeTouchable>
      </AccessibilityFocuser>
    </Animated.View>
  );
};
