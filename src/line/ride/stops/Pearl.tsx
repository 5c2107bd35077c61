import { useWindowDimensions, View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Disruption } from '@/shared/moreIcons';
import { MemoizedDash } from './MemoizedDash';

interface Props {
  color: string;
  first: boolean;
  last: boolean;
  /** The vehicle doesn't call here or has already left: the line is dashed. */
  dimmed: boolean;
  served: boolean;
  /** The vehicle's next stop. */
  live: boolean;
  /** There is a small label above the stop's name. */
  isLabelled?: boolean;
}

/** The padding above the row's text. */
export const ROW_PADDING = 10;
const HALF_LINE = 11;
const SIZE = 16;
/** The height of a small label with the gap below it. */
const LABEL = 22;

const useStyles = createStyleSheetHook('ridepearl', ({ rideScreen, interaction }) => ({
  column: { width: SIZE },
  cord: { position: 'absolute', left: SIZE / 2 - 1, width: 2 },
  place: {
    position: 'absolute',
    left: -4,
    right: -4,
    height: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rideScreen.departure.default.background,
  },
  ring: { position: 'absolute', inset: 0, borderWidth: 2, borderRadius: SIZE / 2 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: interaction },
  // Hides the line behind the icon.
  signGround: {
    position: 'absolute',
    width: 4,
    height: 14,
    backgroundColor: rideScreen.departure.default.background,
  },
  faded: { opacity: 0.5 },
}));

/** The marker of a stop on the ride's vertical line, aligned with the stop's name. */
export const Pearl = ({ color, first, last, dimmed, served, live, isLabelled = false }: Props) => {
  const styles = useStyles();
  const middle = ROW_PADDING + (HALF_LINE + (isLabelled ? LABEL : 0)) * useWindowDimensions().fontScale;
  const reach = [styles.cord, { top: first ? middle : 0 }, last ? { height: middle } : { bottom: 0 }];
  return (
    <View style={styles.column}>
      {dimmed ? (
        <MemoizedDash
          dashLength={4}
          dashGap={5}
          dashThickness={2}
          dashColor={color}
          style={[reach, styles.faded]}
        />
      ) : (
        <View style={[reach, { backgroundColor: color }]} />
      )}
      <View style={[styles.place, { top: middle }]}>
        {served ? (
          <View style={styles.circle}>
            <View style={[styles.ring, { borderColor: color }, dimmed && styles.faded]} />
            {live && <View style={styles.dot} />}
          </View>
        ) : (
          <>
            <View style={styles.signGround} />
            <Disruption large />
          </>
        )}
      </View>
    </View>
  );
};
