import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useTheme } from 'styled-components/native';
import { t } from '@/utils/translate';
import { Glyph } from './Glyph';
import { mdiClose } from './glyphs';
import { SafeTouchable, type SafeTouchableProps } from './SafeTouchable';

interface Props extends Pick<SafeTouchableProps, 'onPress' | 'accessibilityLabel' | 'accessibilityHint'> {
  shouldGoBack?: boolean;
}

const { cross } = StyleSheet.create({
  cross: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
});

/** The close button in the header of a modal screen. Goes back unless it has an `onPress`. */
export const CloseModalButton = ({
  onPress,
  shouldGoBack = true,
  accessibilityLabel = t('acc_navigation_close_label'),
  accessibilityHint = t('acc_navigation_close_hint'),
}: Props) => {
  const theme = useTheme();
  const navigation = useContext(NavigationContext);
  return (
    <SafeTouchable
      accessible
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      hitSlop={16}
      onPress={onPress ?? (() => shouldGoBack && navigation?.goBack())}
      style={cross}
    >
      <Glyph name={mdiClose} size={28} color={theme.header.icon} />
    </SafeTouchable>
  );
};
