import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Icon } from '@/shared/icons';
import { fixedLetters } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import { colors } from '@/shared/theme';

export type RouteStepIconMode = 'LINE_ONLY' | 'PROVIDER_ONLY' | 'COMBINED';

export interface RouteStepIconProps {
  mode: RouteStepIconMode;
  /** The icon of the vehicle. */
  icon: Icon;
  backgroundColor?: string;
  /** The background of the vehicle's icon. */
  softBackgroundColor?: string;
  borderColor?: string;
  textColor?: string;
  providerLogo?: Icon;
  lineLabel?: string;
}

const HEIGHT = 22;
const PICTURE = 20;
const BORDER = 2;
const LOGO = 21;
const SEPARATOR = 2;

const styles = StyleSheet.create({
  icon: { flexDirection: 'row', alignItems: 'center', height: HEIGHT, borderRadius: 4, marginBottom: 8 },
  picture: { width: PICTURE, height: PICTURE },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: HEIGHT,
    borderRadius: 4,
    borderWidth: BORDER,
    overflow: 'hidden',
  },
  logo: { width: LOGO, height: 18 },
  separator: { width: SEPARATOR, height: HEIGHT },
  line: { flex: 1, paddingHorizontal: 2, textAlign: 'center' },
});

/** An estimated width, since the icons are arranged before they are rendered. */
const lineWidth = (label = '', fontScale: number) => Math.max(30, label.length * 7 * fontScale + 8);

export const getRouteStepIconWidth = (
  { mode, lineLabel }: Pick<RouteStepIconProps, 'mode' | 'lineLabel'>,
  fontScale: number,
) => {
  const logo = mode === 'LINE_ONLY' ? 0 : LOGO;
  const separator = mode === 'COMBINED' ? SEPARATOR : 0;
  const line = mode === 'PROVIDER_ONLY' ? 0 : lineWidth(lineLabel, fontScale);
  return PICTURE + 2 * BORDER + logo + separator + line;
};

/** The vehicle of a ride, followed by its operator, its line, or both. */
export const RouteStepIcon = ({ props }: { props: RouteStepIconProps }) => {
  const { mode, icon: Vehicle, providerLogo: Logo, lineLabel, softBackgroundColor, borderColor } = props;
  const { fontScale } = useWindowDimensions();
  const width = getRouteStepIconWidth(props, fontScale);
  // Some rides have the same colour for text and background.
  const isReadable = props.backgroundColor !== props.textColor;
  const backgroundColor = isReadable ? props.backgroundColor : colors.white;
  const color = isReadable ? props.textColor : colors.black;
  return (
    <View style={[styles.icon, { width, backgroundColor: softBackgroundColor }]}>
      <Vehicle tintColor={colors.darkBlue} style={styles.picture} />
      <View style={[styles.box, { width: width - PICTURE, backgroundColor, borderColor }]}>
        {Logo && <Logo style={styles.logo} />}
        {mode === 'COMBINED' && <View style={[styles.separator, { backgroundColor: borderColor }]} />}
        {mode !== 'PROVIDER_ONLY' && (
          <Text
            mini
            bold
            maxFontSizeMultiplier={1.5}
            numberOfLines={1}
            fixedLines
            style={[styles.line, fixedLetters, { color }]}
          >
            {lineLabel}
          </Text>
        )}
      </View>
    </View>
  );
};
