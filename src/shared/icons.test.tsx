import { screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import * as icons from './icons';
import { renderInTheme } from './testing/inTheme';
import { colors } from './theme';

const { BuyTickets, Close, getIconScale } = icons;

const shown = (element: React.ReactElement, theme: string) => {
  renderInTheme(element, theme);
  const picture = screen.getByTestId('icon');
  const [shape] = picture.findAll(node => !!node.props.d && !!node.props.fill);
  return { side: StyleSheet.flatten(picture.props.style).width, color: shape?.props.fill };
};

test.each([
  ['medium when nothing is set', <Close testID="icon" />, 'light', { side: 18, color: colors.darkBlue }],
  ['small before large', <Close large small testID="icon" />, 'dark', { side: 14, color: colors.neutral250 }],
  ['the style beats the size', <Close small style={{ width: 44 }} testID="icon" />, 'light', { side: 44 }],
  ['tinted in the dark', <BuyTickets testID="icon" />, 'dark', { color: colors.white }],
  ['a tint of its own', <BuyTickets tintColor="#123456" testID="icon" />, 'dark', { color: '#123456' }],
])('%s', (_, icon, theme, expected) => {
  expect(shown(icon, theme)).toMatchObject(expected);
});

test('icons grow with the font from five thirds on', () => {
  const scales = [0.85, 1, 1.5, 2, 3].map(fontScale => {
    jest.spyOn(Dimensions, 'get').mockReturnValueOnce({ width: 1, height: 1, scale: 1, fontScale });
    return getIconScale();
  });
  expect(scales).toEqual([0.85, 1, 1, 1.2, 1.7999999999999998]);
});
