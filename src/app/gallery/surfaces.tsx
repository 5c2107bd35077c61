import { ScrollView } from 'react-native';
import { wait } from '@/utils/wait';
import { AnimatedRefresh } from '@/shared/AnimatedRefresh';
import { ClickableCard, PlainCard } from '@/shared/Card';
import { RefreshControlAsync } from '@/shared/RefreshControlAsync';
import { Text } from '@/shared/Text';
import type { Example } from '@/shared/Gallery';
import { AppVersionFooter, Card, LoadingIndicator } from '../SharedComponents';

export const surfaces: Example[] = [
  {
    name: 'Card',
    states: {
      Card: (
        <Card>
          <Text>A plain surface for anything</Text>
        </Card>
      ),
      ClickableCard: (
        <ClickableCard accessibilityRole="button">
          <Text bold>Market Square</Text>
          <Text color="font.subtileColor">Press me</Text>
        </ClickableCard>
      ),
      PlainCard: (
        <PlainCard>
          <Text bold>Market Square</Text>
          <Text color="font.subtileColor">Only to look at</Text>
        </PlainCard>
      ),
    },
  },
  {
    name: 'LoadingIndicator',
    states: { usual: <LoadingIndicator />, large: <LoadingIndicator size={48} /> },
  },
  {
    name: 'AnimatedRefresh',
    states: { usual: <AnimatedRefresh large loading={false} />, loading: <AnimatedRefresh large loading /> },
  },
  {
    name: 'RefreshControlAsync',
    states: {
      'pull it down': (
        <ScrollView
          refreshControl={<RefreshControlAsync onRefresh={() => wait(2000)} />}
          style={{ width: '100%', height: 160 }}
        >
          {['Market Square', 'Station Road', 'Mill Street', 'North Station', 'Harbour'].map(stop => (
            <Text key={stop} style={{ paddingVertical: 12 }}>
              {stop}
            </Text>
          ))}
        </ScrollView>
      ),
    },
  },
  { name: 'AppVersionFooter', states: { usual: <AppVersionFooter /> } },
];
