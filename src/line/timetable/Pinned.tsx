import { createContext, useContext } from 'react';
import { Animated, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';

/** The horizontal scroll position, which moves the pinned views without rendering. */
export const SidewaysOffset = createContext(new Animated.Value(0));
SidewaysOffset.displayName = 'SidewaysOffset';

interface Props extends Pick<ViewProps, 'children'> {
  /** The distance from the timetable's left edge. */
  left?: number;
  style?: StyleProp<ViewStyle>;
}

/** Keeps its position while the departures scroll horizontally. */
export const Pinned = ({ left = 0, style, children }: Props) => {
  const translateX = useContext(SidewaysOffset);
  return (
    <Animated.View style={[style, { marginLeft: left, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
};
