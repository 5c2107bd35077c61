import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { Stop } from '@/backend/graphqlOperations';
import { Glyph } from '@/shared/Glyph';
import { mdiInformationOutline } from '@/shared/glyphs';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Section } from '@/shared/Section';
import { Text } from '@/shared/Text';
import { LineBox } from '@/signs/LineBox';
import { t } from '@/utils/translate';
import { AnnouncementMessage } from '../parts/AnnouncementMessage';
import { lineLabel, LineRow } from '../parts/LineRow';
import { StopRow } from '../parts/StopRow';
import type { Impact } from './sections';

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  margin: 0 16px;
  padding: 16px 16px 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const HeadingText = styled(Text)`
  flex-shrink: 1;
`;

interface StopsProps {
  stops: Stop[];
  message: 'no-canceled-stops' | 'no-replacement-or-temporary-stops';
}

const Stops = ({ stops, message }: StopsProps) =>
  stops.length ? (
    stops.map((stop, index) => (
      <StopRow
        key={stop.id}
        stop={stop}
        isBold={false}
        edge={index === stops.length - 1 ? 'separator' : 'none'}
      />
    ))
  ) : (
    <AnnouncementMessage
      announcement={message}
      showTopBorderRadius={false}
      showBottomBorderRadius={false}
      addBottomMargin={false}
    />
  );

/** The effects on one line, with a button for its timetable. */
export const ImpactSection = ({
  line,
  canceledStops,
  otherStops,
  isOpen,
  onExplain,
}: Impact & { onExplain: () => void }) => {
  const { font } = useTheme();
  return (
    <Section
      showHeaderAsCard
      expanded={isOpen}
      title={
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
          <LineBox accessible={false} line={line} />
          <HeadingText bold>{line.description}</HeadingText>
        </View>
      }
      accessibilityLabel={lineLabel(line)}
      accessibilityHint={t('acc_detour_show_affected_line')}
      accessibilityHintExpanded={t('acc_detour_hide_affected_line')}
      containerStyle={{ marginBottom: 16 }}
    >
      <Heading>
        <HeadingText bold>{t('announcements_non_served_stops')}</HeadingText>
      </Heading>
      <Stops stops={canceledStops} message="no-canceled-stops" />
      <Heading>
        <HeadingText bold>{t('announcements_replacement_and_temporary_stops')}</HeadingText>
        <SafeTouchable
          accessibilityRole="button"
          accessibilityLabel={t('acc_click_more_info_label')}
          accessibilityHint={t('acc_detour_click_more_info_temporary_stops_hint')}
          hitSlop={8}
          onPress={onExplain}
        >
          <Glyph name={mdiInformationOutline} size={24} color={font.defaultColor} />
        </SafeTouchable>
      </Heading>
      <Stops stops={otherStops} message="no-replacement-or-temporary-stops" />
      <Heading>
        <HeadingText bold>{t('go_to_line_timetable')}</HeadingText>
      </Heading>
      <LineRow isLast line={line} />
    </Section>
  );
};
