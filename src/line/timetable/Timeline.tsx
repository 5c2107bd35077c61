import { Dimensions, View, type ColorValue } from 'react-native';
import type { LineColors } from '@/backend/graphqlOperations';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { Disruption } from '@/shared/moreIcons';
import { getPearlCordColorFromColors } from '../pearlCordColor';

const useStyles = createStyleSheetHook('timeline', theme => ({
  stop: { width: 16, marginLeft: 22, marginRight: 12, alignSelf: 'stretch', alignItems: 'center' },
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 2,
    backgroundColor: theme.lineScreen.background,
  },
  body: {
    width: 226,
    height: 50 * Dimensions.get('window').fontScale,
    alignItems: 'flex-end',
    backgroundColor: theme.lineScreen.background,
  },
  cord: { width: 2, flex: 1 },
}));

const Cord = ({ color }: { color: ColorValue }) => {
  const styles = useStyles();
  return <View style={[styles.cord, { backgroundColor: color }]} />;
};

interface HeaderProps {
  colors?: LineColors | null;
  /** The stop isn't served. */
  disruption: boolean;
  first: boolean;
}

/** A stop's marker, with the vertical line above and below it. */
export const TimelineHeader = ({ colors, disruption, first }: HeaderProps) => {
  const styles = useStyles();
  const color = getPearlCordColorFromColors(colors);
  return (
    <View style={styles.stop}>
      <Cord color={first ? 'transparent' : color} />
      {disruption ? <Disruption large /> : <View style={[styles.circle, { borderColor: color }]} />}
      <Cord color={color} />
    </View>
  );
};

/** The vertical line beside a stop's departures; ends at the last stop. */
export const TimelineBody = ({ colors, last }: { colors?: LineColors | null; last: boolean }) => {
  const styles = useStyles();
  const color = getPearlCordColorFromColors(colors);
  return (
    <View style={styles.body}>
      <Cord color={color} />
      <Cord color={last ? 'transparent' : color} />
    </View>
  );
};
