import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { t } from '@/utils/translate';
import { Glyph } from './Glyph';
import { mdiArrowLeft } from './glyphs';
import { SafeTouchable } from './SafeTouchable';

const { arrow } = StyleSheet.create({
  // In the place of the navigation's own arrow.
  arrow: {
    justifyContent: 'center',
    ...Platform.select({
      ios: { paddingHorizontal: 8 },
      android: { width: 48, height: 48, marginHorizontal: 11, paddingHorizontal: 8 },
    }),
  },
});

const BackButton = () => {
  const navigation = useContext(NavigationContext);
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('back')}
      hitSlop={16}
      onPress={() => navigation?.goBack()}
      style={arrow}
    >
      <Glyph name={mdiArrowLeft} size={22} />
    </SafeTouchable>
  );
};

/** The left side of a header. The navigation's own button would go back twice at a double tap. */
export const backButton = ({ canGoBack }: { canGoBack?: boolean }) => canGoBack && <BackButton />;
