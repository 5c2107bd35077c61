import { Fragment, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import styled from 'styled-components/native';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { t } from '@/utils/translate';
import type { WidgetConfig } from '@/widgets/widgetTypes';
import type { FavoriteWidgetConfig } from './favoriteWidgetConfig';
import { CardCarousel, useIsCarousel } from './WidgetCards';

interface Props<Item> {
  kind: FavoriteWidgetConfig<Item>;
  config: WidgetConfig;
  items: Item[];
  max: number;
  showAll: () => void;
}

const Tile = styled(SafeTouchable)`
  align-self: flex-start;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** In points, until the height of the cards is measured. */
const MIN_HEIGHT = 80;

/** The cards of a widget, below each other or in a carousel with a button for all of them. */
export const FavoriteCards = <Item,>({ kind, config, items, max, showAll }: Props<Item>) => {
  const { keyOf, renderItem, texts } = kind;
  const isCarousel = useIsCarousel(config.visualisation, items.length);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const shown = items.slice(0, max);
  if (!isCarousel) {
    return shown.map(item => <Fragment key={keyOf(item)}>{renderItem(item, config)}</Fragment>);
  }
  const measure =
    (key: string) =>
    ({ nativeEvent }: LayoutChangeEvent) =>
      setHeights(held => ({ ...held, [key]: nativeEvent.layout.height }));
  const height = Math.max(MIN_HEIGHT, ...shown.map(item => heights[keyOf(item)] ?? 0));
  return (
    <CardCarousel position={texts.position}>
      {shown.map(item => (
        <Fragment key={keyOf(item)}>{renderItem(item, config, measure(keyOf(item)))}</Fragment>
      ))}
      {shown.length < items.length && (
        <Tile
          accessibilityRole="button"
          accessibilityLabel={t('show_all')}
          accessibilityHint={t(texts.showAllHint)}
          onPress={showAll}
          style={{ width: height, height }}
        >
          <Text medium color="interaction">
            {t('show_all')}
          </Text>
        </Tile>
      )}
    </CardCarousel>
  );
};
