import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

/** The horizontal padding of the panel's rows. */
export const HORIZONTAL_STEP_MARGIN = 16;
/** The distance from a row's edge to the middle of its timeline. */
export const TIMELINE_OFFSET = 32;

const styles = StyleSheet.create({
  column: {
    alignSelf: 'stretch',
    width: 2 * (TIMELINE_OFFSET - HORIZONTAL_STEP_MARGIN),
    marginRight: 8,
    alignItems: 'center',
  },
  line: { width: 4 },
  fill: { flexGrow: 1 },
  roundTop: { borderTopLeftRadius: 2, borderTopRightRadius: 2 },
  roundBottom: { borderBottomLeftRadius: 2, borderBottomRightRadius: 2 },
});

/** The column for a row's part of the timeline. */
export const TimelineContainer = ({ children }: { children?: ReactNode }) => (
  <View style={styles.column}>{children}</View>
);

interface Props {
  lineColor: string;
  /** Keeps its own height instead of filling the row. */
  noFlex?: boolean;
  roundTop?: boolean;
  roundBottom?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const TimelineLine = ({ lineColor, noFlex, roundTop, roundBottom, style }: Props) => (
  <View
    style={[
      styles.line,
      !noFlex && styles.fill,
      roundTop && styles.roundTop,
      roundBottom && styles.roundBottom,
      { backgroundColor: lineColor },
      style,
    ]}
  />
);
