import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Stop } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { Markdown } from '@/shared/Markdown';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Section } from '@/shared/Section';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { getPropertyForLanguage, t, type TextKey } from '@/utils/translate';
import { AnnouncementMessage } from './parts/AnnouncementMessage';
import { DateBadge } from './cards/DateBadge';
import { titleOf } from './cards/detourTexts';
import { HeaderCard } from './detour/HeaderCard';
import { useExplanation } from './detour/useExplanation';
import { LineRow } from './parts/LineRow';
import { StopRow } from './parts/StopRow';

interface PartProps {
  title: TextKey;
  hints: [show: TextKey, hide: TextKey];
  rows: ReactNode[];
  /** Shown if there are no rows. */
  message: 'no-impacted-lines' | 'no-canceled-stops' | 'no-replacement-or-temporary-stops';
  onInfoPressed?: () => void;
}

const Part = ({ title, hints, rows, message, onInfoPressed }: PartProps) => (
  <Section
    showHeaderAsCard
    title={t(title)}
    expanded={rows.length > 0}
    accessibilityLabel={t(title)}
    accessibilityHint={t(hints[0])}
    accessibilityHintExpanded={t(hints[1])}
    onInfoPressed={onInfoPressed}
    containerStyle={{ marginBottom: 16 }}
  >
    {rows.length ? (
      rows
    ) : (
      <AnnouncementMessage announcement={message} showTopBorderRadius={false} addBottomMargin={false} />
    )}
  </Section>
);

const stopRows = (stops: Stop[]) =>
  stops.map((stop, index) => (
    <StopRow key={stop.id} stop={stop} edge={index === stops.length - 1 ? 'round' : 'separator'} />
  ));

/** A detour with one description for all lines. */
export const DetourScreen = ({ route }: ScreenProps<'StopDetour'>) => {
  const { detour } = route.params;
  const { departure } = useTheme();
  const { explanation, explain } = useExplanation();
  const lines = detour.affectedLines ?? [];
  const description = getPropertyForLanguage(detour.detourDescription);
  return (
    <NonCenteredSceneContainer>
      <ScrollView contentContainerStyle={{ ...columnWith(16), paddingBottom: 16 }}>
        <HeaderCard detour={detour}>
          <DateBadge
            text={getPropertyForLanguage(detour.dateBadge)}
            background={departure.realtimeLabel.late.background}
          />
          <Text bold style={{ marginTop: 16 }}>
            {titleOf(detour)}
          </Text>
          {description ? <Markdown content={description} /> : null}
        </HeaderCard>
        <Part
          title="affected_lines"
          hints={['acc_detour_show_affected_lines', 'acc_detour_hide_affected_lines']}
          message="no-impacted-lines"
          rows={lines.map((line, index) => (
            <LineRow key={line.id} line={line} isLast={index === lines.length - 1} />
          ))}
        />
        <Part
          title="announcements_non_served_stops"
          hints={['acc_detour_show_canceled_stops', 'acc_detour_hide_canceled_stops']}
          message="no-canceled-stops"
          rows={stopRows(detour.canceledStops ?? [])}
        />
        <Part
          title="announcements_replacement_and_temporary_stops"
          hints={[
            'acc_detour_show_replacement_and_temporary_stops',
            'acc_detour_hide_replacement_and_temporary_stops',
          ]}
          message="no-replacement-or-temporary-stops"
          rows={stopRows([...(detour.replacementStops ?? []), ...(detour.temporaryStops ?? [])])}
          onInfoPressed={explain}
        />
      </ScrollView>
      {explanation}
    </NonCenteredSceneContainer>
  );
};
