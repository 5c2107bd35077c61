import { useState } from 'react';
import { View } from 'react-native';
import { Bullets, BulletsSkeleton } from '@/shared/Bullets';
import { Bus } from '@/shared/icons';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { Section } from '@/shared/Section';
import { Text } from '@/shared/Text';
import type { Example } from '@/shared/Gallery';
import { Button } from '../SharedComponents';

const label = 'acc_favorite_stop_widget_horizontal_carousel_index';

const Carousel = ({ max }: { max: number }) => {
  const [index, setIndex] = useState(0);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
      <Button type="tertiary" text="Back" onPress={() => setIndex(Math.max(0, index - 1))} />
      <Bullets index={index} max={max} showBadge accessibilityLabelWithCurrentAndMax={label} />
      <Button type="tertiary" text="Next" onPress={() => setIndex(Math.min(max - 1, index + 1))} />
    </View>
  );
};

const nothing = () => {};
const wide = { width: '100%' } as const;

export const furniture: Example[] = [
  {
    name: 'Bullets',
    states: {
      'three pages': <Carousel max={3} />,
      'ten pages': <Carousel max={10} />,
      skeleton: <BulletsSkeleton />,
    },
  },
  {
    name: 'Section',
    states: {
      'with a counter': (
        <Section
          title="Detours"
          counter={2}
          highlightWhenCounterBiggerThan0
          image={Bus}
          containerStyle={wide}
        >
          <Text style={{ paddingHorizontal: 24 }}>Line 12 passes by Mill Street.</Text>
        </Section>
      ),
      'with more information': (
        <Section title="Temporary stops" counter={0} onInfoPressed={nothing} containerStyle={wide} />
      ),
      'as a card, open': (
        <Section title="Disturbances" expanded showHeaderAsCard containerStyle={wide}>
          <Text style={{ padding: 16, marginHorizontal: 16 }}>A bus on line 4 is missing.</Text>
        </Section>
      ),
    },
  },
  {
    name: 'ProductsHeader',
    states: {
      'over a list': (
        <View style={{ width: '100%', height: 360, overflow: 'hidden' }}>
          <ProductsHeader title="My tickets" onBack={nothing}>
            {Array.from({ length: 20 }, (_, index) => (
              <Text key={index} style={{ paddingVertical: 12 }}>{`Ticket ${index + 1}`}</Text>
            ))}
          </ProductsHeader>
        </View>
      ),
    },
  },
];
