import type { ComponentType } from 'react';
import { Dimensions, StyleSheet, View, type ImageStyle, type StyleProp, type ViewProps } from 'react-native';
import { useTheme } from 'styled-components/native';
import { accessibilityProps } from '../accessibilityProps';
import { SafeTouchable, type SafeTouchableProps } from '../SafeTouchable';
import { colors, type ColorName, type Theme } from '../theme';
import { Path, Svg } from '../vector';

/** Shapes within 24 × 24, from bottom to top. */
export type Drawing = readonly { path: string; color: string }[];

type SizeFlag = 'small' | 'medium' | 'large' | 'XL' | 'XXL';

export type IconProps = { [Flag in SizeFlag]?: boolean } & Omit<ViewProps, 'style'> &
  Pick<SafeTouchableProps, 'onPress' | 'disabled'> & {
    /** Scales with the phone's font size. */
    allowScaling?: boolean;
    tintColor?: string;
    style?: StyleProp<ImageStyle>;
  };

export type Icon = ComponentType<IconProps>;

const sizes: [SizeFlag, keyof Theme['icon']['size']][] = [
  ['small', 'small'],
  ['medium', 'medium'],
  ['large', 'large'],
  ['XL', 'xl'],
  ['XXL', 'xxl'],
];

export const getSizeFromIconProps = (props: IconProps, theme: Theme) => {
  const chosen = sizes.find(([flag]) => props[flag]);
  return theme.icon.size[chosen?.[1] ?? 'medium'];
};

/** Icons grow less than the text, so that they don't push it aside. */
export const getIconScale = () => {
  const { fontScale } = Dimensions.get('window');
  return fontScale <= 1 ? fontScale : Math.max(1, fontScale * 0.6);
};

/** With a tint only the top shape is drawn: the same colour below would fill its holes. */
const tinted = (drawing: Drawing, tint?: string): Drawing =>
  tint ? drawing.slice(-1).map(({ path }) => ({ path, color: tint })) : drawing;

/**
 * `dark` is the drawing for the dark theme, or the colour that replaces the light one. `board` is the view box, for
 * icons that are wider than high.
 */
export const createIcon = (
  light: Drawing,
  dark?: Drawing | ColorName,
  { padding = 0, board = '0 0 24 24' } = {},
): Icon =>
  function Icon({ style, tintColor, onPress, disabled, allowScaling, ...props }) {
    const theme = useTheme();
    const isDark = theme.name === 'dark';
    const { tintColor: styleTint, ...box } = StyleSheet.flatten(style) ?? {};
    const themeTint = isDark && typeof dark === 'string' ? colors[dark] : undefined;
    const drawing = tinted(
      isDark && typeof dark === 'object' ? dark : light,
      (styleTint as string | undefined) ?? tintColor ?? themeTint,
    );
    const scale = allowScaling ? getIconScale() : 1;
    const side = (getSizeFromIconProps(props, theme) - 2 * padding) * scale;

    const {
      accessible,
      accessibilityHint,
      accessibilityLabel,
      accessibilityRole,
      accessibilityState,
      ...rest
    } = props;
    const spoken = {
      accessible,
      accessibilityHint,
      accessibilityLabel,
      accessibilityRole,
      accessibilityState,
    };
    const picture = (
      <View
        {...accessibilityProps(onPress ? rest : { ...rest, ...spoken })}
        style={[{ width: side, height: side }, onPress && { padding }, box]}
      >
        <Svg width="100%" height="100%" viewBox={board} aria-hidden>
          {drawing.map(({ path, color }) => (
            <Path key={path} d={path} fill={color} />
          ))}
        </Svg>
      </View>
    );
    if (!onPress) return picture;
    return (
      <SafeTouchable
        {...spoken}
        accessibilityRole={accessibilityRole ?? 'button'}
        onPress={onPress}
        disabled={disabled}
        hitSlop={8}
      >
        {picture}
      </SafeTouchable>
    );
  };
