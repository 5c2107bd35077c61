import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Line } from '@/backend/graphqlOperations';
import { useIsMarkedFavorite } from '@/profile/favoriteIds';
import { memoised } from '@/shared/memoised';
import { Text } from '@/shared/Text';
import { FlexLogo } from './lineBox/FlexLogo';
import { lineStateOf } from './lineBox/state';
import { StateIcon } from './lineBox/StateIcon';

interface Props {
  line: Line;
  /** Applied to both the badge and the box around it. */
  style?: StyleProp<ViewStyle>;
  /** False if the badge is part of a row with its own label. */
  accessible?: boolean;
  showFavorite?: boolean;
  /** Adds an icon if the line is new, changed or removed. */
  showState?: boolean;
  cancelled?: boolean;
}

/** The font scale up to which badges grow; larger ones would not fit in a row. */
export const MAX_BADGE_SCALE = 1.25;

const styles = StyleSheet.create({
  anchor: { flexDirection: 'row', flexShrink: 0 },
  box: {
    minWidth: 36,
    minHeight: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
  },
  // Keeps the badge 26 points high with every font size.
  number: { fontSize: 14, lineHeight: 16, paddingHorizontal: 3, textAlign: 'center' },
});

const flexColors: Line['colors'] = { backgroundColor: '#ffffff', backgroundBorderColor: '#526066' };

const paint = ({ colors, isFlex }: Line): ViewStyle => {
  const { backgroundColor, backgroundBorderColor } = (isFlex ? flexColors : colors) ?? {};
  return {
    ...(backgroundColor && { backgroundColor }),
    ...(backgroundBorderColor && { borderColor: backgroundBorderColor, borderWidth: 2.5 }),
  };
};

/** A line's number in its colours. Memoised, since long lists contain many. */
export const LineBox = memoised(
  ({
    line,
    style,
    accessible = true,
    showFavorite = true,
    showState = true,
    cancelled: isCancelled = false,
  }: Props) => {
    const isFavorite = useIsMarkedFavorite('lineGroups', line.lineGroupId) && showFavorite;
    const color = line.colors?.foregroundColor;
    const state = lineStateOf(line, { isCancelled, isFavorite, showState });
    return (
      <View style={[styles.anchor, style]}>
        <View style={[styles.box, paint(line), style]}>
          {line.isFlex ? (
            <FlexLogo />
          ) : (
            <Text
              bold
              accessible={accessible}
              maxFontSizeMultiplier={MAX_BADGE_SCALE}
              numberOfLines={1}
              fixedLines
              style={[styles.number, !!color && { color }]}
            >
              {line.numberPublic}
            </Text>
          )}
        </View>
        {state && <StateIcon state={state} />}
      </View>
    );
  },
);
