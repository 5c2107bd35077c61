import { createContext, useContext } from 'react';
import { Animated, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

/** How far the timetable is scrolled sideways. The phone moves what hangs on it by itself. */
export const SidewaysOffset = createContext(new Animated.Value(0));
SidewaysOffset.displayName = 'SidewaysOffset';

interface Props extends Pick<ViewProps, 'children'> {
  /** Where it stands, counted from the left edge of the timetable. */
  left?: number;
  style?: StyleProp<ViewStyle>;
}

/** Stays in its place while the departures scroll sideways. */
export const Pinned = ({ left = 0, style, children }: Props) => {
  const translateX = useContext(SidewaysOffset);
  return (
    <Animated.View style={[style, { marginLeft: left, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
};
