import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import type { MovingProps } from './movingProps';

/** Comes in from an edge of the screen, and tells when it has left again. */
export const Moving = ({ isShown, from, onGone, children }: MovingProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  const leave = useEffectEvent(onGone);
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: 250,
      useNativeDriver: true,
    });
    animation.start(({ finished }) => {
      if (finished && !isShown) leave();
    });
    return () => animation.stop();
  }, [isShown, progress]);

  const away = from === 'top' ? -160 : 160;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  return (
    <Animated.View
      pointerEvents="box-none"
      style={{ position: 'absolute', left: 0, right: 0, [from]: 0, zIndex: 1, transform: [{ translateY }] }}
    >
      {children}
    </Animated.View>
  );
};
