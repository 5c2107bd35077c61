import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { Badge as BadgeRecord } from '@/backend/graphqlOperations';
import { asOneElement } from '@/shared/accessibilityProps';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage } from '@/utils/translate';

interface Props {
  badge: BadgeRecord;
  /** False if the badges are part of a longer label. */
  accessible?: boolean;
  style?: StyleProp<ViewStyle>;
}

const grounds: Partial<Record<string, 'error' | 'change' | 'success' | 'neutral'>> = {
  RED: 'error',
  BLUE: 'change',
  GREEN: 'success',
  GREY: 'neutral',
};

const useStyles = createStyleSheetHook('stopbadge', ({ statusBadge }) => ({
  pill: { alignSelf: 'flex-start', borderRadius: 12, paddingHorizontal: 8, paddingVertical: 3 },
  error: { backgroundColor: statusBadge.error },
  change: { backgroundColor: statusBadge.change },
  success: { backgroundColor: statusBadge.success },
  neutral: { backgroundColor: statusBadge.neutral },
}));

/** A notice on a stop or a line, such as "Moves on Monday". */
export const Badge = ({ badge, accessible = true, style }: Props) => {
  const styles = useStyles();
  const ground = grounds[badge.badgeType ?? ''];
  if (!ground) return null;
  const spoken = accessible && asOneElement(getPropertyForLanguage(badge.accessibilityLabel) || undefined);
  return (
    <View {...spoken} style={[styles.pill, styles[ground], style]}>
      <Text small medium>
        {getPropertyForLanguage(badge.label)}
      </Text>
    </View>
  );
};
