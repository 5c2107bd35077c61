import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { Line } from '@/backend/graphqlOperations';
import type { Example } from '@/shared/Gallery';
import { Section } from '@/shared/Section';
import { CrowdednessIcon } from './CrowdednessIcon';
import { StateIcon } from './lineBox/StateIcon';
import { LineBox } from './LineBox';
import { LineBoxRow } from './LineBoxRow';
import { LineCard } from './LineCard';
import { LineSkeleton } from './LineSkeleton';
import { LineTitle } from './LineTitle';
import { UNKNOWN_LINE_OBJECT, UNKNOWN_LINE_OBJECT_DARK } from './sampleLines';
import { TravelTypeIcon } from './TravelTypeIcon';

const nothing = () => {};

const line = (numberPublic: string, backgroundColor: string, more: Partial<Line> = {}): Line => ({
  ...UNKNOWN_LINE_OBJECT,
  id: numberPublic,
  numberPublic,
  description: 'Station – Harbour',
  colors: { backgroundColor, backgroundBorderColor: backgroundColor, foregroundColor: '#ffffff' },
  ...more,
});

const outlined = (numberPublic: string, colour: string) =>
  line(numberPublic, '#ffffff', {
    colors: { backgroundColor: '#ffffff', backgroundBorderColor: colour, foregroundColor: colour },
  });

const flex = (id: string, description: string) =>
  line('Flex', '#ffffff', { id, number: Number(id), description, isFlex: true });

const lines = [
  line('1', '#C8102E'),
  line('4', '#00857C'),
  line('9', '#F2B800', {
    colors: { backgroundColor: '#F2B800', backgroundBorderColor: '#F2B800', foregroundColor: '#1E2123' },
  }),
  line('12', '#1D4F91'),
  line('N14', '#6A2C91'),
  outlined('506', '#C94500'),
  line('N100', '#43802A'),
  line('20', '#5B6770'),
  line('38', '#B5DDE8', {
    colors: { backgroundColor: '#B5DDE8', backgroundBorderColor: '#B5DDE8', foregroundColor: '#1E2123' },
  }),
  flex('901', 'Flex North'),
  flex('902', 'Flex South'),
];
const [tram] = lines as [Line];

const Beside = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 }}>{children}</View>
);

const row = { width: '100%' } as const;

export const lineExamples: Example[] = [
  {
    name: 'LineBox',
    states: {
      colours: (
        <Beside>
          {lines.map(each => (
            <LineBox key={each.id} line={each} />
          ))}
        </Beside>
      ),
      'cancelled, favorite, gone, new, changed': (
        <Beside>
          <LineBox line={tram} cancelled />
          <View>
            <LineBox line={tram} />
            <StateIcon state="favorite" />
          </View>
          <LineBox line={{ ...tram, isRemoved: true }} />
          <LineBox line={{ ...tram, isNew: true }} />
          <LineBox line={{ ...tram, isChanged: true }} />
        </Beside>
      ),
      unknown: (
        <Beside>
          <LineBox line={UNKNOWN_LINE_OBJECT} />
          <LineBox line={UNKNOWN_LINE_OBJECT_DARK} />
        </Beside>
      ),
    },
  },
  {
    name: 'LineBoxRow',
    states: {
      'as many as fit': <LineBoxRow lines={lines} style={row} />,
      'to be pressed': <LineBoxRow lines={lines} linesClickable boxLimit={5} style={row} />,
      all: <LineBoxRow lines={lines} showAll pressToOpenAllLines style={row} />,
    },
  },
  {
    name: 'LineCard',
    states: {
      'in a list': <LineCard line={tram} isLast onPress={nothing} />,
      'found, with a badge': (
        <LineCard
          isLast
          onPress={nothing}
          line={{ ...tram, isNew: true, badges: [{ badgeType: 'GREEN', label: { nl: 'Nieuw', en: 'New' } }] }}
          highlight="harb"
          visibility="no-favorite"
        />
      ),
      'a favorite': <LineCard isLast line={tram} onPress={nothing} visibility="favorite" />,
      'being changed': <LineCard isLast line={tram} onPress={nothing} visibility="loading" />,
      'can be removed': <LineCard isLast line={tram} onPress={nothing} visibility="remove-recent" />,
      'on its way': <LineSkeleton />,
    },
  },
  {
    name: 'Section with a line',
    states: { closed: <Section title={<LineTitle line={tram} />} counter={1} containerStyle={row} /> },
  },
  {
    name: 'CrowdednessIcon',
    states: {
      'from empty to full, unknown, cancelled': (
        <Beside>
          {[0, 0.3, 0.6, 0.9, undefined].map(score => (
            <CrowdednessIcon key={score ?? ''} line={tram} occupancy={{ id: 'ride', score }} />
          ))}
          <CrowdednessIcon cancelled occupancy={{ id: 'ride', score: 1 }} />
        </Beside>
      ),
      tram: <CrowdednessIcon line={{ ...tram, lineType: 'TRAM' }} occupancy={{ id: 'ride', score: 0.6 }} />,
      'draws attention': <CrowdednessIcon pulsate occupancy={{ id: 'ride', score: 0.6 }} />,
    },
  },
  {
    name: 'TravelTypeIcon',
    states: {
      all: (
        <Beside>
          {(['BUS', 'TRAM', 'METRO', 'TRAIN', 'BIKE'] as const).map(type => (
            <TravelTypeIcon key={type} travelType={type} />
          ))}
        </Beside>
      ),
    },
  },
];
