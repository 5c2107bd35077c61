import { fireEvent, render, screen } from '@testing-library/react-native';
import { View, type LayoutChangeEvent } from 'react-native';
import { ThemeProvider } from 'styled-components/native';
import { light } from '@/shared/theme';
import { en } from '@/utils/texts/en';
import { setTexts } from '@/utils/translate';
import type { WidgetConfig } from '@/widgets/widgetTypes';
import { FavoriteCards } from './FavoriteCards';
import type { FavoriteWidgetConfig } from './favoriteWidgetConfig';

const kind = {
  texts: {
    position: 'acc_favorite_stop_widget_horizontal_carousel_index',
    showAllHint: 'acc_favorite_stop_widget_show_all',
  },
  keyOf: id => id,
  renderItem: (id, _, onLayout) => <View testID={id} onLayout={onLayout} />,
} as FavoriteWidgetConfig<string>;

test('the last tile is as high as the tallest card, also after the window has changed', () => {
  setTexts('en', en);
  render(
    <ThemeProvider theme={light}>
      <FavoriteCards
        kind={kind}
        config={{ visualisation: 'CAROUSEL' } as WidgetConfig}
        items={['first', 'second', 'third']}
        max={2}
        showAll={() => undefined}
      />
    </ThemeProvider>,
  );
  const layOut = (id: string, height: number) =>
    fireEvent(screen.getByTestId(id), 'layout', { nativeEvent: { layout: { height } } } as LayoutChangeEvent);
  const tile = () => screen.getByRole('button', { name: 'Show all' });
  layOut('first', 158);
  layOut('second', 130);
  expect(tile()).toHaveStyle({ width: 158, height: 158 });
  layOut('first', 120);
  expect(tile()).toHaveStyle({ width: 130, height: 130 });
});
