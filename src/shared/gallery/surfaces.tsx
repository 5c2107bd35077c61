import { AppVersionFooter } from '../AppVersionFooter';
import { Card, ClickableCard, PlainCard } from '../Card';
import { LoadingIndicator } from '../LoadingIndicator';
import { Text } from '../Text';
import type { Specimen } from './specimen';

export const surfaces: Specimen[] = [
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
  { name: 'AppVersionFooter', states: { usual: <AppVersionFooter /> } },
];
