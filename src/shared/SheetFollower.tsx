import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SheetFollowerProps } from './sheet/types';

/** Moves, turns or fades with its sheet, without any work between two frames. */
export const SheetFollower = ({ index, styleAt, style, ...props }: SheetFollowerProps) => {
  const follow = useAnimatedStyle(() => styleAt(index.value));
  return <Animated.View {...props} style={[style, follow]} />;
};
