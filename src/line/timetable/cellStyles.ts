import { Dimensions, type TextStyle, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { getFontFamily, getFontSizeAndLineHeight, type SizeProps, type WeightProps } from '@/shared/Text';
import type { Theme } from '@/shared/theme';
import type { PassageState } from './passages';

export interface CellStyle {
  box: ViewStyle;
  time: TextStyle;
  /** For the deviation behind the time. */
  deviation?: TextStyle;
}

const stylesIn = (theme: Theme): Record<PassageState, CellStyle> => {
  const { lineScreen, departure, font } = theme;
  const { fontScale } = Dimensions.get('window');
  const text = (color: string, props: SizeProps & WeightProps): TextStyle => ({
    color,
    fontFamily: getFontFamily(theme, props),
    ...getFontSizeAndLineHeight(theme, props),
  });
  const box: ViewStyle = {
    width: 80 * fontScale,
    height: 38 * fontScale,
    marginLeft: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'solid',
    borderRadius: 8,
    borderColor: lineScreen.departure.border,
    backgroundColor: lineScreen.departure.background,
  };
  const time = text(font.defaultColor, { large: true, medium: true });
  const red = departure.realtimeStatus.cancelled.text;
  const struck: TextStyle = { ...text(red, { large: true, bold: true }), textDecorationLine: 'line-through' };
  const tracked = (state: keyof typeof departure.realtimeLabel): CellStyle => ({
    box,
    time,
    deviation: text(departure.realtimeLabel[state].text, { small: true, medium: true }),
  });
  const ground = lineScreen.background;
  return {
    planned: { box, time },
    early: tracked('early'),
    late: tracked('late'),
    onTime: tracked('default'),
    // Past departures are muted.
    gone: {
      box: { ...box, borderColor: ground, backgroundColor: ground },
      time: { ...time, color: font.subtileColor },
    },
    cancelled: { box: { ...box, borderColor: red }, time: struck },
    // The ride skips this stop.
    notServed: {
      box: { ...box, borderStyle: 'dashed', borderColor: red, backgroundColor: ground },
      time: struck,
    },
  };
};

const known = new Map<Theme, Record<PassageState, CellStyle>>();

/** Created once per theme. */
export const useCellStyles = () => {
  const theme = useTheme();
  const styles = known.get(theme) ?? stylesIn(theme);
  known.set(theme, styles);
  return styles;
};
