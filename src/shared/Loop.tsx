import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { prefersLessMotion } from '@/device/motion';
import type { LoopProps } from './motion/types';

/** An endless animation. */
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
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const go = (toValue: number) =>
      Animated.timing(progress, {
        toValue,
        duration,
        easing: goesBack ? Easing.inOut(Easing.ease) : Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      });
    const loop = Animated.loop(goesBack ? Animated.sequence([go(1), go(0)]) : go(1));
    if (!isNeeded && prefersLessMotion()) return undefined;
    const movement = Animated.sequence([Animated.delay(delay), loop]);
    movement.start();
    return () => movement.stop();
  }, [progress, duration, goesBack, delay, isNeeded]);

  const between = (outputRange: string[] | number[]) =>
    progress.interpolate({ inputRange: [0, 1], outputRange });
  const look = {
    ...(opacity && { opacity: between(opacity) }),
    ...(scale && { transform: [{ scale: between(scale) }] }),
    ...(shift && { transform: [{ translateX: between(shift) }] }),
    ...(turn && { transform: [{ rotate: between(turn.map(degrees => `${degrees}deg`)) }] }),
  };
  return <Animated.View style={[style, look]}>{children}</Animated.View>;
};
