import { ScrollView, View } from 'react-native';
import type { AnnouncementEvent } from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Section } from '@/shared/Section';
import { columnWith } from '@/shared/styleUtil';
import { format, isTodayInBelgium } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { AnnouncementMessage } from './parts/AnnouncementMessage';
import { ChangeCard } from './cards/ChangeCard';
import { DetourCard } from './cards/DetourCard';
import { DisturbanceCard } from './cards/DisturbanceCard';
import type { Subject } from './changes/kinds';
import { SubjectBar } from './parts/SubjectBar';

interface CardsProps extends Subject {
  items: AnnouncementEvent[];
  timestamp?: string | null;
  isFuture: boolean;
}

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

const texts = {
  active: {
    one: 'acc_announcements_active_single_label',
    several: 'acc_announcements_active_multiple_label',
    show: 'acc_announcements_show_active',
    hide: 'acc_announcements_hide_active',
  },
  future: {
    one: 'acc_announcements_future_single_label',
    several: 'acc_announcements_future_multiple_label',
    show: 'acc_announcements_show_future',
    hide: 'acc_announcements_hide_future',
  },
} as const;

const Part = ({ title, ...cards }: CardsProps & { title: string }) => {
  const { length } = cards.items;
  const { one, several, show, hide } = texts[cards.isFuture ? 'future' : 'active'];
  return (
    <Section
      title={title}
      counter={length}
      expanded={length > 0}
      accessibilityLabel={length === 1 ? t(one) : t(several, { numberOfAnnouncements: length })}
      accessibilityHint={t(show)}
      accessibilityHintExpanded={t(hide)}
    >
      <Cards {...cards} />
    </Section>
  );
};

/** All announcements for a stop or line, as loaded when the banner was pressed. */
export const AnnouncementsScreen = ({ route }: ScreenProps<'Announcements'>) => {
  const { announcements, stop, line } = route.params;
  const { active, future, timestamp } = announcements;
  const subject = { stop, line };
  const isToday = !timestamp || isTodayInBelgium(timestamp);
  const activeTitle = isToday
    ? t('announcements_active_label')
    : t('announcements_active_in_future_label', { date: format(timestamp, 'dd/MM/yyyy') });
  return (
    <NonCenteredSceneContainer>
      <ScrollView>
        <SubjectBar {...subject} />
        <View style={columnWith(16)}>
          <Part
            {...subject}
            title={activeTitle}
            items={active ?? []}
            timestamp={timestamp}
            isFuture={false}
          />
          <Part {...subject} title={t('announcements_future_label')} items={future ?? []} isFuture />
        </View>
      </ScrollView>
    </NonCenteredSceneContainer>
  );
};
