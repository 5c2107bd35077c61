import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Disruption } from '@/shared/icons';
import { Text } from '@/shared/Text';
import { MemoizedDash } from './MemoizedDash';

interface Props {
  color: string;
  first: boolean;
  last: boolean;
  /** The vehicle does not come here, or not any more: the cord is dashed. */
  dimmed: boolean;
  served: boolean;
  /** The vehicle is on its way here. */
  live: boolean;
}

/** Above the first line of the row's text. */
export const ROW_PADDING = 10;

const useStyles = createStyleSheetHook('ridepearl', ({ rideScreen, interaction }) => ({
  column: { width: 16, alignItems: 'center', paddingTop: ROW_PADDING },
  cord: { position: 'absolute', width: 2 },
  line: { alignItems: 'center', justifyContent: 'center' },
  place: { position: 'absolute' },
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rideScreen.departure.default.background,
  },
  ring: { position: 'absolute', inset: 0, borderWidth: 2, borderRadius: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: interaction },
}));

const Cord = ({ color, dashed, style }: { color: string; dashed: boolean; style: object }) => {
  const styles = useStyles();
  return dashed ? (
    <MemoizedDash
      dashLength={4}
      dashGap={5}
      dashThickness={2}
      dashColor={color}
      style={[styles.cord, { opacity: 0.5 }, style]}
    />
  ) : (
    <View style={[styles.cord, { backgroundColor: color }, style]} />
  );
};

/** A stop's pearl, level with its name, on the cord of the ride. */
export const Pearl = ({ color, first, last, dimmed, served, live }: Props) => {
  const styles = useStyles();
  return (
    <View style={styles.column}>
      {!first && <Cord color={color} dashed={dimmed} style={{ top: 0, height: ROW_PADDING }} />}
      <View style={styles.line}>
        <Cord color={color} dashed={dimmed} style={{ top: first ? '50%' : 0, bottom: last ? '50%' : 0 }} />
        <Text large> </Text>
        <View style={styles.place}>
          {served ? (
            <View style={styles.circle}>
              <View style={[styles.ring, { borderColor: color, opacity: dimmed ? 0.5 : 1 }]} />
              {live && <View style={styles.dot} />}
            </View>
          ) : (
            <Disruption large />
          )}
        </View>
      </View>
      <View style={{ flex: 1 }}>
        {!last && <Cord color={color} dashed={dimmed} style={{ top: 0, bottom: 0 }} />}
      </View>
    </View>
  );
};
