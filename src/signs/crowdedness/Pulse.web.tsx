import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useAnimation } from '@/shared/useAnimation';

const frames = [
  { offset: 0, transform: 'scale(0.8)' },
  { offset: 0.25, transform: 'scale(0.8)' },
  { offset: 0.375, transform: 'scale(1)' },
  { offset: 0.625, transform: 'scale(1.25)' },
  { offset: 0.875, transform: 'scale(1.25)' },
  { offset: 1, transform: 'scale(1)' },
].map(frame => ({ ...frame, easing: 'ease' }));

/** As a CSS animation, which renders nothing again. */
export const Pulse = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => {
  const view = useAnimation(frames, { duration: 1600, iterations: 10 });
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
