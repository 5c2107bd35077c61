import type { ReactElement } from 'react';
import { screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { Close, getIconScale, type Icon, type IconProps } from './icons';
import { BuyTickets } from './moreIcons';
import { renderInTheme } from './testing/inTheme';
import { colors } from './theme';

const shown = (element: ReactElement, theme: string) => {
  renderInTheme(element, theme);
  const picture = screen.getByTestId('icon');
  const [shape] = picture.findAll(node => !!node.props.d && !!node.props.fill);
  return { side: StyleSheet.flatten(picture.props.style).width, color: shape?.props.fill };
};

test.each<[string, Icon, IconProps, string, object]>([
  ['medium when nothing is set', Close, {}, 'light', { side: 18, color: colors.darkBlue }],
  ['small before large', Close, { large: true, small: true }, 'dark', { side: 14, color: colors.neutral250 }],
  ['the style beats the size', Close, { small: true, style: { width: 44 } }, 'light', { side: 44 }],
  ['tinted in the dark', BuyTickets, {}, 'dark', { color: colors.white }],
  ['a tint of its own', BuyTickets, { tintColor: '#123456' }, 'dark', { color: '#123456' }],
])('%s', (_, Icon, props, theme, expected) => {
  expect(shown(<Icon {...props} testID="icon" />, theme)).toMatchObject(expected);
});

test('icons grow with the font from five thirds on', () => {
  const scales = [0.85, 1, 1.5, 2, 3].map(fontScale => {
    jest.spyOn(Dimensions, 'get').mockReturnValueOnce({ width: 1, height: 1, scale: 1, fontScale });
    return getIconScale();
  });
  expect(scales).toEqual([0.85, 1, 1, 1.2, 1.7999999999999998]);
});
