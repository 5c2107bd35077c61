import { View } from 'react-native';
import type { AnnouncementEvent, Line, Stop } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { SAMPLE_STOP } from '@/signs/sampleStop';
import { AnnouncementBanner } from './AnnouncementBanner';
import { AnnouncementMessage } from './parts/AnnouncementMessage';
import { ChangeCard } from './cards/ChangeCard';
import { DetourCard } from './cards/DetourCard';
import { DisturbanceCard } from './cards/DisturbanceCard';
import type { ChangeEvent } from './changes/kinds';
import { SimpleStopBar } from './parts/SimpleStopBar';

const text = (en: string) => ({ nl: en, fr: en, en });
const wide = { width: '100%' } as const;

const stop: Stop = { ...SAMPLE_STOP, id: '303121', name: 'Mill Street', destinations: ['Harbour'] };
const line: Line = {
  ...UNKNOWN_LINE_OBJECT,
  id: '30121',
  numberPublic: '12',
  description: 'Station – Harbour',
  colors: { backgroundColor: '#1D4F91', foregroundColor: '#ffffff' },
};

const change = (__typename: string, cardTitle: string, cardDescription: string) =>
  ({
    __typename,
    cardTitle: text(cardTitle),
    cardDescription: text(cardDescription),
    dateBadge: text('From 08/01/2027'),
  }) as ChangeEvent;

const disturbance: AnnouncementEvent = {
  __typename: 'Disturbance',
  disturbanceDescription: text('The ride of 08:15 is cancelled.'),
  disturbanceBadge: text('Today'),
};
const dates = [{ label: text('04/01/2027') }];
const detour: AnnouncementEvent = {
  __typename: 'DetourV2',
  id: 'fair',
  detourType: 'RECURRING',
  title: text('Fair'),
  activeDates: dates,
  futureDates: dates,
  affectedLines: [line],
};

const banner = (list: 'active' | 'future') => (
  <View style={wide}>
    <AnnouncementBanner
      stop={stop}
      announcements={{ bannerCount: 1, banner: text('Important announcement'), [list]: [detour] }}
    />
  </View>
);

export const announcementExamples: Example[] = [
  { name: 'AnnouncementBanner', states: { active: banner('active'), future: banner('future') } },
  {
    name: 'DetourCard',
    states: {
      'at a stop': (
        <View style={wide}>
          <DetourCard detour={detour} stop={stop} isFuture={false} />
        </View>
      ),
      'on a line, to come': (
        <View style={wide}>
          <DetourCard isFuture detour={detour} line={line} />
        </View>
      ),
    },
  },
  {
    name: 'DisturbanceCard',
    states: {
      usual: (
        <View style={wide}>
          <DisturbanceCard disturbance={disturbance} />
        </View>
      ),
    },
  },
  {
    name: 'ChangeCard',
    states: {
      'a new stop, a changed one, a line that goes': (
        <View style={{ ...wide, gap: 12 }}>
          <ChangeCard event={change('NewStopEvent', 'New stop', '**Mill Street** is new.')} stop={stop} />
          <ChangeCard event={change('ChangeStopEvent', 'Stop is moving', 'It **moves**.')} stop={stop} />
          <ChangeCard event={change('RemoveLineEvent', 'Line ends', 'It runs **no more**.')} line={line} />
        </View>
      ),
    },
  },
  {
    name: 'AnnouncementMessage',
    states: { usual: <AnnouncementMessage announcement="no-announcements" /> },
  },
  {
    name: 'SimpleStopBar',
    states: {
      usual: (
        <View style={wide}>
          <SimpleStopBar stopId={stop.id} title="Mill Street" stop={stop} />
        </View>
      ),
    },
  },
];
