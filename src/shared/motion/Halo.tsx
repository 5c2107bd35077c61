import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewStyle } from 'react-native';
import { prefersLessMotion } from '@/device/motion';

/** One animation drives all halos of the same duration. */
const makeBeat = (duration: number) => {
  const progress = new Animated.Value(0);
  const timing = { toValue: 1, duration, easing: Easing.out(Easing.ease), useNativeDriver: true };
  const loop = Animated.loop(Animated.timing(progress, { ...timing, isInteraction: false }));
  let users = 0;
  const join = () => {
    users += 1;
    if (users === 1 && !prefersLessMotion()) loop.start();
    return () => {
      users -= 1;
      if (users === 0) loop.stop();
    };
  };
  return { progress, join };
};

const beats = new Map<number, ReturnType<typeof makeBeat>>();

const beatOf = (duration: number) => {
  const beat = beats.get(duration) ?? makeBeat(duration);
  beats.set(duration, beat);
  return beat;
};

export const Halo = ({ duration, style }: { duration: number; style: ViewStyle }) => {
  const [{ progress, join }] = useState(() => beatOf(duration));
  useEffect(join, [join]);
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1.5] });
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0] });
  return <Animated.View style={[style, { opacity, transform: [{ scale }] }]} />;
};
