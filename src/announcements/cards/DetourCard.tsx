import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Detour, DetourV2 } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Markdown } from '@/shared/Markdown';
import { Storing, StoringFuture } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { LineBoxRow } from '@/signs/LineBoxRow';
import { getPropertyForLanguage, t } from '@/utils/translate';
import type { Subject } from '../changes/kinds';
import { AnnouncementCard } from './AnnouncementCard';
import { badgeColor } from './colors';
import { DateBadge } from './DateBadge';
import { affectedText, detourCardLabel, isV2, titleOf } from './detourTexts';

interface Props extends Subject {
  detour: Detour | DetourV2;
  /** The time for which the announcements were loaded. */
  timestamp?: string | null;
  isFuture: boolean;
}

/** A detour with its lines. At a skipped stop it has a second button for alternatives. */
export const DetourCard = ({ detour, stop, line, timestamp, isFuture }: Props) => {
  const theme = useTheme();
  const navigate = useNavigate();
  const color = isFuture ? 'grey' : 'red';
  const Icon = isFuture ? StoringFuture : Storing;
  const isOfOneLine = isV2(detour) && !!line;
  const leadsToOthers = !isFuture && !!stop;

  const open = () =>
    isV2(detour)
      ? navigate({ name: Screens.DETOUR_V2, params: { mode: 'detour', detour, lineId: line?.id } })
      : navigate({ name: Screens.DETOUR, params: { detour } });

  const dates = isV2(detour)
    ? ((isFuture ? detour.futureDates : detour.activeDates) ?? []).map(({ label }) => label)
    : [detour.dateBadge];

  return (
    <View>
      <AnnouncementCard
        color={color}
        picture={<Icon large />}
        title={titleOf(detour)}
        accessibilityLabel={detourCardLabel(detour, stop)}
        onPress={open}
        style={leadsToOthers && { paddingBottom: 55 }}
        dates={
          <View style={{ gap: 12 }}>
            {dates.map((date, index) => (
              <DateBadge
                key={index}
                text={getPropertyForLanguage(date)}
                background={badgeColor(theme, color)}
                isRecurring={isV2(detour) && detour.detourType === 'RECURRING'}
              />
            ))}
          </View>
        }
      >
        {!isOfOneLine && (
          <>
            <Markdown content={affectedText(detour, stop)} paragraphMargin={0} />
            <LineBoxRow showAll lines={detour.affectedLines} />
          </>
        )}
      </AnnouncementCard>
      {leadsToOthers && (
        <SafeTouchable
          accessibilityRole="button"
          hitSlop={15}
          onPress={() =>
            navigate(Screens.SELECT_LINE_FOR_ALTERNATIVES, {
              stop,
              timestamp: timestamp ?? undefined,
              detour,
            })
          }
          // Placed above the space that the card reserves, since buttons can't be nested.
          style={{ position: 'absolute', left: 54, bottom: 18 }}
        >
          <Text medium color="interaction">
            {t('detour_card_view_alternatives')}
          </Text>
        </SafeTouchable>
      )}
    </View>
  );
};
