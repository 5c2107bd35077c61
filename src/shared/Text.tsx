import type { Ref } from 'react';
import {
  PixelRatio,
  Platform,
  StyleSheet,
  Text as NativeText,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';
import { useTheme } from 'styled-components/native';
import { accessibilityProps } from './accessibilityProps';
import { fixedLetters } from './styleUtil';
import { colors, themeColor, type ColorName, type Theme, type ThemePath } from './theme';

type Weight = keyof Theme['font']['family'];
type Size = keyof Theme['font']['size'];
type Flags<Name extends string> = { [Key in Name]?: boolean };

export type WeightProps = Flags<Weight>;
export type SizeProps = Flags<Size>;

type TitleProps = NativeTextProps &
  WeightProps &
  Flags<ColorName> & { color?: ThemePath; ref?: Ref<NativeText> };

export type TextProps = TitleProps &
  SizeProps & {
    underline?: boolean;
    strike?: boolean;
    /** Keeps to `numberOfLines` with large letters too: for a box that can't grow, or a text that can be expanded. */
    fixedLines?: boolean;
  };

const firstSet = <Name extends string>(table: Record<Name, unknown>, props: Flags<Name>) =>
  (Object.keys(table) as Name[]).find(name => props[name]);

export const getFontFamily = (theme: Theme, props: WeightProps) =>
  theme.font.family[firstSet(theme.font.family, props) ?? 'regular'];

export const getFontSizeAndLineHeight = (theme: Theme, props: SizeProps) => {
  const { font, line } = theme.font.size[firstSet(theme.font.size, props) ?? 'default'];
  return { fontSize: font, lineHeight: line };
};

export const getColor = (theme: Theme, props: { color?: ThemePath }) =>
  props.color ? themeColor(theme, props.color) : theme.font.defaultColor;

/**
 * For styled components: `font-family: ${fontFamilyFromProps};`. Quoted, since a browser's value lists two families.
 */
export const fontFamilyFromProps = (props: WeightProps & { theme: Theme }) =>
  `"${getFontFamily(props.theme, props)}"`;

export const fontSizeFromProps = (props: SizeProps & { theme: Theme }) => {
  const { fontSize, lineHeight } = getFontSizeAndLineHeight(props.theme, props);
  return `font-size: ${fontSize}px; line-height: ${lineHeight}px;`;
};

/** Each weight is a font family of its own; with a `fontWeight`, Android would choose another font. */
export const faceOnly: TextStyle = Platform.OS === 'android' ? { fontWeight: 'normal' } : {};

const paletteColor = (props: Flags<ColorName>) => {
  const name = Object.keys(props).find(key => key in colors && props[key as ColorName]);
  return name && colors[name as ColorName];
};

const textColor = (theme: Theme, props: TitleProps) =>
  (!props.color && paletteColor(props)) || getColor(theme, props);

const looks = new Map<string, TextStyle>();

/**
 * One registered style per look: react-native-web then reuses its CSS classes, which is much faster than inline
 * styles.
 */
const registered = (look: TextStyle) => {
  const key = Object.values(look).join();
  const known = looks.get(key) ?? StyleSheet.create({ look }).look;
  looks.set(key, known);
  return known;
};

const scaling = ({ allowFontScaling = true }: TitleProps) => (allowFontScaling ? undefined : fixedLetters);

/** In a browser with large letters headings grow less: see `prepareLook.web.ts`. */
const heading = ({ allowFontScaling = true }: TitleProps) => allowFontScaling && { dataSet: { heading: '' } };

/**
 * With large letters a text may have more lines than `numberOfLines`: on phones one more for each 50 percent, in a browser
 * as in `prepareLook.web.ts`.
 */
const moreLines = ({ numberOfLines, fixedLines, allowFontScaling = true }: TextProps) => {
  if (!numberOfLines || fixedLines || !allowFontScaling) return undefined;
  const more = Math.max(0, Math.floor((PixelRatio.getFontScale() - 1) * 2));
  return { numberOfLines: numberOfLines + more, dataSet: { lines: numberOfLines } };
};

export const Text = ({ style, maxFontSizeMultiplier = 2.5, ...props }: TextProps) => {
  const theme = useTheme();
  const color = textColor(theme, props);
  const look = registered({
    fontFamily: getFontFamily(theme, props),
    ...faceOnly,
    ...getFontSizeAndLineHeight(theme, props),
    textDecorationLine: props.underline ? 'underline' : props.strike ? 'line-through' : 'none',
    textDecorationColor: color,
    color,
    includeFontPadding: false,
    ...scaling(props),
  });
  return (
    <NativeText
      {...(props.XL && heading(props))}
      {...accessibilityProps(props)}
      {...moreLines(props)}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      style={style ? [look, style] : look}
    />
  );
};

const headline =
  (fontSize: number, lineHeight: number) =>
  ({ style, maxFontSizeMultiplier = 2.5, ...props }: TitleProps) => {
    const theme = useTheme();
    const fontFamily = getFontFamily(theme, props);
    const look = registered({
      fontFamily,
      ...faceOnly,
      fontSize,
      lineHeight,
      color: textColor(theme, props),
      ...scaling(props),
    });
    return (
      <NativeText
        {...heading(props)}
        {...accessibilityProps(props)}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={[look, style]}
      />
    );
  };

export const Subtitle = headline(24, 29);
export const Title = headline(42, 50);
