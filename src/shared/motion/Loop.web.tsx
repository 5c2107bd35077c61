import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LoopProps } from './types';

/** The browser moves it by itself, so a page that is busy loading does not make it falter. */
export const Loop = ({ opacity, turn, duration, goesBack = false, style, children }: LoopProps) => {
  const view = useRef<View>(null);

  const begin = useEffectEvent(() => {
    const frames = ([0, 1] as const).map(end => ({
      ...(opacity && { opacity: opacity[end] }),
      ...(turn && { transform: `rotate(${turn[end]}deg)` }),
    }));
    const element = view.current as unknown as HTMLElement | null;
    return element?.animate?.(frames, {
      duration,
      direction: goesBack ? 'alternate' : 'normal',
      easing: goesBack ? 'ease-in-out' : 'linear',
      iterations: Infinity,
    });
  });
  useLayoutEffect(() => {
    const movement = begin();
    return () => movement?.cancel();
  }, []);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
