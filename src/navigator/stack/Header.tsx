import { NavigationContext } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { useContext } from 'react';
import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Glyph } from '@/shared/Glyph';
import { mdiArrowLeft } from '@/shared/glyphs';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { columnWith, isMagnified } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';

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
  options: { title, headerTitle, headerLeft, headerRight },
  canGoBack,
  isFullWidth,
}: Props) => {
  const styles = useStyles();
  const navigation = useContext(NavigationContext);
  const back = canGoBack && (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('back')}
      hitSlop={16}
      onPress={() => navigation?.goBack()}
    >
      <Glyph name={mdiArrowLeft} size={22} />
    </SafeTouchable>
  );
  return (
    <View style={styles.header}>
      <View style={[styles.content, !isFullWidth && columnWith(8)]}>
        {headerLeft ? headerLeft({ canGoBack }) : back}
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
