import { View, type ViewStyle } from 'react-native';
import type { LoopProps } from './types';

/** The browser moves it by itself, so a page that is busy loading does not make it falter. */
export const Loop = ({ opacity, turn, duration, goesBack = false, style, children }: LoopProps) => {
  const frame = (end: 0 | 1) => ({
    ...(opacity && { opacity: opacity[end] }),
    ...(turn && { transform: `rotate(${turn[end]}deg)` }),
  });
  const look = {
    animationKeyframes: [{ from: frame(0), to: frame(1) }],
    animationDuration: `${duration}ms`,
    animationTimingFunction: goesBack ? 'ease-in-out' : 'linear',
    animationDirection: goesBack ? 'alternate' : 'normal',
    animationIterationCount: 'infinite',
  };
  return <View style={[style, look as ViewStyle]}>{children}</View>;
};
