import type { ComponentProps, ReactElement } from 'react';
import { View } from 'react-native';
import type { Badge as BadgeRecord, Stop, StopPassage } from '@/backend/graphqlOperations';
import { LineHeader } from '@/signs/LineHeader';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { AccessibilityContext } from '@/shared/AccessibilityContext';
import type { Example } from '@/shared/Gallery';
import { AccessibilityIcons } from '@/signs/AccessibilityIcons';
import { Badge } from '@/signs/Badge';
import { RTPicker } from '../RTPicker';
import { SAMPLE_STOP } from '@/signs/sampleStop';
import { StopCard } from '@/signs/StopCard';
import { StopHeader } from '../StopHeader';
import { StopPassagesContext } from '@/signs/StopPassages';
import { StopSkeleton } from '@/signs/StopSkeleton';
import { passages } from './departures';

const noop = () => {};
const date = new Date();
const later = new Date(date.getTime() + 5 * 24 * 3_600_000);

const badge = (badgeType: BadgeRecord['badgeType'], text: string): BadgeRecord => ({
  badgeType,
  label: { nl: text, fr: text, en: text },
});

const moves = badge('BLUE', 'This stop moves on Monday');
const badges = [
  badge('RED', 'No longer served'),
  moves,
  badge('GREEN', 'New stop'),
  badge('GREY', 'Temporary stop'),
];

const colours = ['#C8102E', '#00857C', '#1D4F91', '#6A2C91', '#E35205', '#4C8C2B', '#5B6770'];
const lines = ['1', '4', '9', '12', '20', 'N14', '506', '507', '508', '510', '600', 'N100'].map(
  (numberPublic, index) => {
    const colour = colours[index % colours.length];
    return {
      ...UNKNOWN_LINE_OBJECT,
      id: numberPublic,
      numberPublic,
      description: 'Station – Market Square – Harbour',
      colors: { backgroundColor: colour, backgroundBorderColor: colour, foregroundColor: '#ffffff' },
    };
  },
);

const small: Stop = {
  ...SAMPLE_STOP,
  id: '303154',
  name: 'Mill Lane',
  lineDestinations: ['Harbour'],
  lines: lines.slice(0, 2),
  distance: 0,
};
const large: Stop = {
  ...small,
  id: '303011',
  name: 'Central Station, Platforms 1 to 12',
  accessibility: ['MOTORISCHE_BEPERKING', 'VISUELE_BEPERKING'],
  lineDestinations: ['Harbour', 'University Hospital', 'Market Square', 'Mill Lane', 'Airport', 'Old Town'],
  lines,
  badges: [moves],
  distance: 140,
};

/** With constant departures. */
const withPassages = (list: StopPassage[] | undefined, card: ReactElement) => (
  <StopPassagesContext
    value={{
      registerPassagesListener: (_, onPassagesUpdate) => {
        onPassagesUpdate(list);
        return noop;
      },
      forceRefresh: noop,
      refresh: noop,
      getLatest: () => undefined,
    }}
  >
    {card}
  </StopPassagesContext>
);

const wide = (element: ReactElement) => <View style={{ width: '100%' }}>{element}</View>;

const header = (stop: Stop | undefined, more: Partial<ComponentProps<typeof StopHeader>> = {}) =>
  wide(
    <StopHeader
      onLinePressed={noop}
      onOpenAllLines={noop}
      id={stop?.id ?? '303011'}
      title={stop?.name}
      stop={stop}
      date={date}
      isRefreshing={false}
      onRefreshPress={noop}
      onSetDate={noop}
      {...more}
    />,
  );

const next = (...names: (keyof typeof passages)[]) => names.flatMap(name => passages[name] ?? []);

export const stopPartExamples: Example[] = [
  {
    name: 'StopHeader',
    states: {
      'few lines': header(small),
      'more than fits, refreshing': header(large, { isRefreshing: true }),
      'another day': header(small, { date: later, visualisation: 'date' }),
      loading: header(undefined),
      'with a screen reader': (
        <AccessibilityContext value={{ screenReaderEnabled: true }}>{header(large)}</AccessibilityContext>
      ),
    },
  },
  {
    name: 'LineHeader',
    states: {
      'on its screen': wide(
        <LineHeader line={lines[3]} date={date} setDate={noop} onLineDirectionSwitch={noop} />,
      ),
      loading: wide(<LineHeader />),
    },
  },
  {
    name: 'StopCard',
    states: {
      usual: <StopCard stop={small} onPress={noop} />,
      nearby: <StopCard isNearby showDistance stop={large} onPress={noop} />,
      'near the traveller': <StopCard showDistance stop={small} onPress={noop} />,
      'near another stop': <StopCard stopDistanceReference={large} stop={small} onPress={noop} />,
      'being moved': <StopCard isEditing stop={large} onPress={noop} />,
      'in a widget': <StopCard showAsWidget stop={large} onPress={noop} />,
      'next departures': withPassages(
        next('late', 'at the stop', 'untracked'),
        <StopCard showPassages stop={large} onPress={noop} />,
      ),
      'one departure': withPassages(
        next('two hours away'),
        <StopCard showPassages showAsWidget stop={large} onPress={noop} />,
      ),
      'no more today': withPassages([], <StopCard showPassages stop={small} onPress={noop} />),
      'departures on their way': withPassages(
        undefined,
        <StopCard showPassages stop={small} onPress={noop} />,
      ),
      loading: <StopSkeleton />,
    },
  },
  {
    name: 'Badge',
    states: {
      'red, blue, green, grey': (
        <View style={{ gap: 8 }}>
          {badges.map(each => (
            <Badge key={each.badgeType} badge={each} />
          ))}
        </View>
      ),
    },
  },
  {
    name: 'AccessibilityIcons',
    states: { usual: <AccessibilityIcons accessibilityOptions={large.accessibility} /> },
  },
  { name: 'RTPicker', states: { usual: wide(<RTPicker onSelect={noop} />) } },
];
