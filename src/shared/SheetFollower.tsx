import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { SheetFollowerProps } from './sheet/types';

/** A view whose style follows the sheet's position, animated on the UI thread. */
export const SheetFollower = ({ index, styleAt, style, ...props }: SheetFollowerProps) => {
  const follow = useAnimatedStyle(() => styleAt(index.value));
  return <Animated.View {...props} style={[style, follow]} />;
};
