import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Line } from '@/backend/graphqlOperations';
import { asCard } from '@/shared/asCard';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { HighlightText } from '@/shared/HighlightText';
import { ArrowRight, Close, Favorite, NoFavorite } from '@/shared/icons';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { SafeTouchable, type SafeTouchableProps } from '@/shared/SafeTouchable';
import { Badge } from './Badge';
import { getBadgesAccessibilityLabel, useValidBadges } from './badges';
import { t } from '@/utils/translate';
import { LineBox } from './LineBox';

type Visibility = 'normal' | 'favorite' | 'no-favorite' | 'loading' | 'remove-recent';

interface Props extends Omit<SafeTouchableProps, 'onPress'> {
  line: Line;
  onPress: (line: Line) => void;
  /** The icon at the card's end. */
  visibility?: Visibility;
  /** The search text, which is highlighted. */
  highlight?: string;
  /** Removes the gap below the card. */
  isLast?: boolean;
  /** Only used with the visibility "remove-recent". */
  onRemove?: () => void;
}

const useStyles = createStyleSheetHook('linecard', ({ card, font, separator }) => ({
  card: { width: '100%', borderRadius: 8, backgroundColor: card.background },
  gap: { marginBottom: 12 },
  content: { padding: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  description: { fontSize: 16, lineHeight: 20, fontFamily: font.family.bold },
  // Beside the touchable instead of inside, since buttons can't be nested.
  remove: { position: 'absolute', top: 12, right: 12, height: 28, justifyContent: 'center' },
  removePlace: { width: 22 },
  separator: { height: 1, marginTop: 12, backgroundColor: separator },
  badge: { marginTop: 12 },
}));

/** A line in a list. */
export const LineCard = ({
  line,
  visibility = 'normal',
  highlight,
  onPress,
  isLast = false,
  onRemove,
  ...touchable
}: Props) => {
  const styles = useStyles();
  const theme = useTheme();
  const badges = useValidBadges(line.badges, 'SEARCH');
  const name = `${line.numberPublic ?? ''} ${line.description ?? ''}`;
  const label = `${t('line')} ${name} ${getBadgesAccessibilityLabel(badges)}`;

  const signs: Record<Visibility, ReactNode> = {
    normal: <ArrowRight large />,
    favorite: <Favorite large />,
    'no-favorite': <NoFavorite large />,
    loading: <LoadingIndicator size={16} />,
    'remove-recent': <View style={styles.removePlace} />,
  };

  return (
    <View {...asCard} style={[styles.card, !isLast && styles.gap]}>
      <SafeTouchable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityHint={t('acc_search_result_line_hint')}
        {...touchable}
        onPress={() => onPress(line)}
        style={[styles.content, touchable.style]}
      >
        <View style={styles.head}>
          <LineBox accessible={false} line={line} />
          <HighlightText
            text={line.description ?? ''}
            highlight={highlight}
            highlightColor={theme.font.highlightColor}
            numberOfLines={2}
            style={styles.description}
          />
          {signs[visibility]}
        </View>
        {badges.length > 0 && <View style={styles.separator} />}
        {badges.map(badge => (
          <Badge key={badge.label?.nl} accessible={false} badge={badge} style={styles.badge} />
        ))}
      </SafeTouchable>
      {visibility === 'remove-recent' && (
        <View style={styles.remove}>
          <Close
            large
            accessibilityRole="button"
            accessibilityLabel={t('acc_routeplanner_delete_recent_location_label', { location: name })}
            onPress={onRemove}
          />
        </View>
      )}
    </View>
  );
};
