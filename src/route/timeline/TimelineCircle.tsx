import { View } from 'react-native';
import { createStyleSheetHook } from '@/shared/createStyleSheetHook';
import { BellYellow } from '@/shared/moreIcons';

const SMALL = 14;
const LARGE = 22;
const MARKER = 17;
const BELL = 15;

const useStyles = createStyleSheetHook('timelinecircle', ({ routeplanner, route }) => ({
  ring: { borderWidth: 3, alignItems: 'center', justifyContent: 'center' },
  marker: {
    width: MARKER,
    height: MARKER,
    borderRadius: MARKER / 2,
    borderWidth: 2,
    borderColor: 'white',
    backgroundColor: routeplanner.timeLineLocationMarker,
  },
  bell: { position: 'absolute', width: BELL, height: BELL },
  // In the dark theme, yellow would be invisible on the marker.
  bellOnMarker: { tintColor: route.panel.step.background },
}));

/** The traveller's position. */
export const ActiveMarker = () => <View testID="traveller" style={useStyles().marker} />;

/** The traveller will be told to get off here. */
export const TimelineBell = ({ onMarker }: { onMarker?: boolean }) => {
  const styles = useStyles();
  return <BellYellow testID="bell" style={[styles.bell, onMarker && styles.bellOnMarker]} />;
};

interface Props {
  circleColor: string;
  /** The traveller is nearest to this stop. */
  active?: boolean;
  showBell?: boolean;
}

/** A stop on the timeline. */
export const TimelineCircle = ({ circleColor, active, showBell }: Props) => {
  const size = active || showBell ? LARGE : SMALL;
  const look = { width: size, height: size, borderRadius: size / 2, borderColor: circleColor };
  return (
    <View style={[useStyles().ring, look, active && { backgroundColor: circleColor }]}>
      {active && <ActiveMarker />}
      {showBell && <TimelineBell onMarker={active} />}
    </View>
  );
};
