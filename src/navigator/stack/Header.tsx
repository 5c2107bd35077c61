import type { StackNavigationOptions } from '@react-navigation/stack';
import { View } from 'react-native';
import { backButton } from '@/shared/BackButton';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { columnWith, isMagnified } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';

interface Props {
  options: StackNavigationOptions;
  canGoBack: boolean;
  /** The screen extends below the header. */
  isFullWidth: boolean;
}

const useStyles = createStyleSheetHook('header', ({ header, tabBar }) => ({
  header: {
    height: 64,
    backgroundColor: header.background,
    borderBottomWidth: 1,
    borderBottomColor: tabBar.tab.default.border,
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 8, paddingRight: 16 },
  title: { flex: 1, marginLeft: 8, fontSize: isMagnified ? 14 : 18, color: header.text },
}));

/** The header of a screen in a browser. Supports the options that the app's screens use. */
export const Header = ({
  options: { title, headerTitle, headerLeft = backButton, headerRight },
  canGoBack,
  isFullWidth,
}: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <View style={[styles.content, !isFullWidth && columnWith(8)]}>
        {headerLeft({ canGoBack })}
        <Text
          medium
          role="heading"
          aria-level={1}
          allowFontScaling={false}
          numberOfLines={isMagnified ? 2 : 1}
          style={styles.title}
        >
          {typeof headerTitle === 'string' ? headerTitle : title}
        </Text>
        {headerRight?.({ canGoBack })}
      </View>
    </View>
  );
};
