import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import type { AnnouncementEvent } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Section } from '@/shared/Section';
import { format, isTodayInBelgium } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { AnnouncementMessage } from './AnnouncementMessage';
import { ChangeCard } from './cards/ChangeCard';
import { DetourCard } from './cards/DetourCard';
import { DisturbanceCard } from './cards/DisturbanceCard';
import type { Subject } from './changes/kinds';
import { SubjectBar } from './SubjectBar';

interface CardsProps extends Subject {
  items: AnnouncementEvent[];
  timestamp?: string | null;
  isFuture: boolean;
}

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.announcements.separator};
`;

const Cards = ({ items, timestamp, isFuture, ...subject }: CardsProps) => {
  if (!items.length) return <AnnouncementMessage announcement="no-announcements" />;
  return (
    <View style={{ gap: 12, paddingHorizontal: 16, paddingBottom: 16 }}>
      {items.map((item, index) => {
        switch (item.__typename) {
          case 'Detour':
          case 'DetourV2':
            return (
              <DetourCard key={index} {...subject} detour={item} timestamp={timestamp} isFuture={isFuture} />
            );
          case 'Disturbance':
            return <DisturbanceCard key={index} disturbance={item} />;
          case undefined:
            return null;
          default:
            return <ChangeCard key={index} {...subject} event={item} />;
        }
      })}
    </View>
  );
};

/** All that is announced for a stop or a line, as it was when the banner was pressed. */
export const AnnouncementsScreen = ({ route }: ScreenProps<'Announcements'>) => {
  const { announcements, stop, line } = route.params;
  const { timestamp } = announcements;
  const active = announcements.active ?? [];
  const future = announcements.future ?? [];
  const isToday = !timestamp || isTodayInBelgium(timestamp);
  return (
    <NonCenteredSceneContainer>
      <ScrollView>
        <SubjectBar stop={stop} line={line} />
        <Separator />
        <Section
          title={
            isToday
              ? t('announcements_active_label')
              : t('announcements_active_in_future_label', { date: format(timestamp, 'dd/MM/yyyy') })
          }
          counter={active.length}
          expanded={active.length > 0}
          accessibilityLabel={
            active.length === 1
              ? t('acc_announcements_active_single_label')
              : t('acc_announcements_active_multiple_label', { numberOfAnnouncements: active.length })
          }
          accessibilityHint={t('acc_announcements_show_active')}
          accessibilityHintExpanded={t('acc_announcements_hide_active')}
        >
          <Cards stop={stop} line={line} items={active} timestamp={timestamp} isFuture={false} />
        </Section>
        <Section
          title={t('announcements_future_label')}
          counter={future.length}
          expanded={future.length > 0}
          accessibilityLabel={
            future.length === 1
              ? t('acc_announcements_future_single_label')
              : t('acc_announcements_future_multiple_label', { numberOfAnnouncements: future.length })
          }
          accessibilityHint={t('acc_announcements_show_future')}
          accessibilityHintExpanded={t('acc_announcements_hide_future')}
        >
          <Cards stop={stop} line={line} items={future} timestamp={timestamp} isFuture />
        </Section>
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
