import type { ReactElement } from 'react';
import { screen } from '@testing-library/react-native';
import { PixelRatio, StyleSheet } from 'react-native';
import { Subtitle, Text, type TextProps } from './Text';
import { renderInTheme } from './testing/inTheme';
import { colors, dark } from './theme';

const styleOf = (element: ReactElement, theme?: string) => {
  renderInTheme(element, theme);
  return StyleSheet.flatten(screen.getByText('Hello').props.style);
};

const cases: [string, TextProps, object][] = [
  ['nothing set', {}, { fontFamily: 'VestrelArtSans-Regular', fontSize: 16, lineHeight: 20 }],
  ['light beats bold', { bold: true, light: true }, { fontFamily: 'VestrelArtSans-Light' }],
  ['medium beats bold', { bold: true, medium: true }, { fontFamily: 'VestrelArtSans-Medium' }],
  ['small beats large', { large: true, small: true }, { fontSize: 14, lineHeight: 17 }],
  ['a palette colour', { white: true }, { color: colors.white }],
  ['a flag that is off', { white: false }, { color: dark.font.defaultColor }],
  ['a theme path beats it', { white: true, color: 'font.subtileColor' }, { color: dark.font.subtileColor }],
  ['underline beats strike', { strike: true, underline: true }, { textDecorationLine: 'underline' }],
  ['the style comes last', { bold: true, style: { fontSize: 9 } }, { fontSize: 9, lineHeight: 20 }],
];

test.each(cases)('%s', (_, props, expected) => {
  expect(styleOf(<Text {...props}>Hello</Text>, 'dark')).toMatchObject(expected);
});

test('a subtitle has one size', () => {
  const props = { large: true };
  expect(styleOf(<Subtitle {...props}>Hello</Subtitle>)).toMatchObject({ fontSize: 24, lineHeight: 29 });
});

test.each<[string, number, TextProps, number]>([
  ['usual letters', 1, { numberOfLines: 2 }, 2],
  ['small letters', 0.85, { numberOfLines: 2 }, 2],
  ['larger letters', 1.5, { numberOfLines: 2 }, 3],
  ['large letters', 2, { numberOfLines: 1 }, 3],
  ['letters that never grow', 2, { numberOfLines: 1, allowFontScaling: false }, 1],
  ['a box that cannot grow', 2, { numberOfLines: 1, fixedLines: true }, 1],
])('the lines of a text with %s', (_, fontScale, props, lines) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  renderInTheme(<Text {...props}>Hello</Text>);
  expect(screen.getByText('Hello').props.numberOfLines).toBe(lines);
});
