import { useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';
import { animate } from '../animate';

const frames = [
  { transform: 'scale(0.5)', opacity: 0.6 },
  { transform: 'scale(1.5)', opacity: 0 },
];

/** A browser animation. All start at the same time origin, so that they are synchronised. */
export const Halo = ({ duration, style }: { duration: number; style: ViewStyle }) => {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const movement = animate(view.current, frames, { duration, easing: 'ease-out', iterations: Infinity });
    if (movement) movement.startTime = 0;
    return () => movement?.cancel();
  }, [duration]);
  return <View ref={view} style={style} />;
};
