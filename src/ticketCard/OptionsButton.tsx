import { useTheme } from 'styled-components/native';
import { Glyph } from '@/shared/Glyph';
import { mdiDotsVertical } from '@/shared/moreGlyphs';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { t } from '@/utils/translate';

const touchable = {
  width: 24,
  height: 24,
  marginLeft: 12,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** Opens a ticket's menu. */
export const OptionsButton = ({ onPress }: { onPress: () => void }) => {
  const theme = useTheme();
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t('acc_products_tickets_more_options_label')}
      accessibilityHint={t('acc_products_tickets_more_options_hint')}
      hitSlop={20}
      onPress={onPress}
      style={touchable}
    >
      <Glyph name={mdiDotsVertical} size={20} color={theme.font.defaultColor} />
    </SafeTouchable>
  );
};
