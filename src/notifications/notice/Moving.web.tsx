import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { MovingProps } from './movingProps';

/** Uses a CSS transition, so that the first screen doesn't need the animation library. */
export const Moving = ({ isShown, onGone, children }: MovingProps) => {
  const view = useRef<View>(null);
  const leave = useEffectEvent(onGone);
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const frames = [{ transform: 'translateY(-100%)' }, { transform: 'none' }];
    const movement = element.animate(isShown ? frames : frames.toReversed(), {
      duration: 250,
      easing: 'ease-in-out',
      fill: 'forwards',
    });
    if (!isShown) movement.onfinish = () => leave();
    return () => movement.cancel();
  }, [isShown]);

  return (
    <View
      ref={view}
      pointerEvents="box-none"
      style={{ position: 'absolute', left: 0, right: 0, top: 0, zIndex: 1 }}
    >
      {children}
    </View>
  );
};
