import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import type { MovingProps } from './movingProps';

/** Slides in from the top; calls `onGone` after it has slid out. */
export const Moving = ({ isShown, onGone, children }: MovingProps) => {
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

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-160, 0] });
  return (
    <Animated.View
      pointerEvents="box-none"
      style={{ position: 'absolute', left: 0, right: 0, top: 0, zIndex: 1, transform: [{ translateY }] }}
    >
      {children}
    </Animated.View>
  );
};
