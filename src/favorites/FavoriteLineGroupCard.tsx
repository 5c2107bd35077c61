import { Fragment } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { Line, LineGroup } from '@/backend/graphqlOperations';
import { ArrowRight } from '@/shared/icons';
import { memoised } from '@/shared/memoised';
import { TrashRed } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { fillsRow } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { Badge } from '@/signs/Badge';
import { getBadgesAccessibilityLabel, useValidBadges } from '@/signs/badges';
import { LineBox } from '@/signs/LineBox';
import { useOpenLine } from '@/signs/useOpenLine';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { CardFrame, Sign, type CardProps } from './cards/CardFrame';

interface RowProps {
  line: Line;
  isEditing?: boolean;
  /** The compact form for the home screen. */
  showAsWidget?: boolean;
}

interface Props extends CardProps, Omit<RowProps, 'line'> {
  lineGroup: LineGroup;
  onRemoveLineGroup?: () => void;
  /** The minimum height. */
  height?: number;
}

const Head = styled.View`
  flex-flow: row wrap;
  align-items: center;
  align-content: center;
  gap: 8px;
  min-height: 26px;
`;

/** With large letters below the badge. */
const besideBadge = { ...fillsRow, flexDirection: 'row', alignItems: 'center', gap: 8 } as const;

const Separator = styled.View`
  height: 1px;
  margin: 16px 0;
  background-color: ${({ theme }) => theme.lineGroupCard.seperator};
`;

const wordsOf = ({ numberPublic, description }: Line) => ({
  line: numberPublic ?? '',
  description: description ?? '',
});

/** One direction of a line. */
export const FavoriteLineCardRow = ({ line, isEditing = false, showAsWidget = false }: RowProps) => {
  const openLine = useOpenLine();
  const valid = useValidBadges(line.badges, 'FAVORITES');
  const isPlain = showAsWidget && !line.isRemoved;
  const badges = isPlain ? [] : valid;

  const open = () => {
    const event = showAsWidget ? 'PRESS_HOMESCREEN_FAVLINES_LINE' : 'PRESS_LINE_FAVORITES';
    void logEvent(event, { lineId: line.id });
    openLine(line);
  };

  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={`${t('acc_favorite_line_description', wordsOf(line))} ${getBadgesAccessibilityLabel(badges)}`}
      accessibilityHint={isEditing ? undefined : t('acc_line_card_hint')}
      activeOpacity={0.6}
      disabled={isEditing}
      onPress={open}
    >
      <Head>
        <LineBox accessible={false} line={line} showState={!isPlain} showFavorite={!showAsWidget} />
        <View style={besideBadge}>
          <Text bold numberOfLines={isEditing ? 3 : undefined} style={{ flex: 1 }}>
            {line.description}
          </Text>
          {!isEditing && <ArrowRight large />}
        </View>
      </Head>
      {!isEditing &&
        badges.map(badge => (
          <Badge key={badge.label?.nl} accessible={false} badge={badge} style={{ marginTop: 12 }} />
        ))}
    </SafeTouchable>
  );
};

/** A favorite line with both directions. */
export const FavoriteLineGroupCard = memoised(
  ({ lineGroup, isEditing, showAsWidget, onRemoveLineGroup, height, ...card }: Props) => {
    const lines = lineGroup.lines ?? [];
    // A line that no longer exists may have no directions: then its id is shown.
    const words = lines[0] ? wordsOf(lines[0]) : { line: lineGroup.id, description: '' };
    return (
      <CardFrame
        {...card}
        isEditing={isEditing}
        minHeight={height}
        sign={
          isEditing && (
            <Sign>
              <TrashRed
                large
                accessibilityRole="button"
                accessibilityLabel={t('acc_remove_line', words)}
                accessibilityHint={t('acc_remove_line_hint')}
                onPress={onRemoveLineGroup}
              />
            </Sign>
          )
        }
        up={{
          accessibilityLabel: t('acc_move_favorite_line_up_label', words),
          accessibilityHint: t('acc_move_favorite_line_up_hint'),
        }}
        down={{
          accessibilityLabel: t('acc_move_favorite_line_down_label', words),
          accessibilityHint: t('acc_move_favorite_line_down_hint'),
        }}
      >
        <View style={{ padding: 16 }}>
          {lines.map((line, index) => (
            <Fragment key={line.id}>
              {index > 0 && <Separator />}
              <FavoriteLineCardRow line={line} isEditing={isEditing} showAsWidget={showAsWidget} />
            </Fragment>
          ))}
          {!lines.length && <Text bold>{lineGroup.id}</Text>}
        </View>
      </CardFrame>
    );
  },
);
FavoriteLineGroupCard.displayName = 'FavoriteLineGroupCard';
