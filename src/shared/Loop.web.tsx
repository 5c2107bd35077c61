import { View } from 'react-native';
import { useAnimation } from './useAnimation';
import type { LoopProps } from './motion/types';

/** Run by the browser itself, so that it stays smooth while scripts are busy. */
export const Loop = ({
  opacity,
  scale,
  shift,
  turn,
  duration,
  goesBack = false,
  delay = 0,
  isNeeded = Boolean(turn),
  style,
  children,
}: LoopProps) => {
  const frames = ([0, 1] as const).map(end => ({
    ...(opacity && { opacity: opacity[end] }),
    ...(scale && { transform: `scale(${scale[end]})` }),
    ...(shift && { transform: `translateX(${shift[end]}px)` }),
    ...(turn && { transform: `rotate(${turn[end]}deg)` }),
  }));
  const timing: KeyframeAnimationOptions = {
    duration,
    direction: goesBack ? 'alternate' : 'normal',
    easing: goesBack ? 'ease-in-out' : 'linear',
    iterations: Infinity,
    delay,
    fill: 'backwards',
  };
  const view = useAnimation(frames, timing, isNeeded);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
