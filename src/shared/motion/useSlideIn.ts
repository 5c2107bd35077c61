import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { movingFor } from '../animate';

/**
 * Slides a banner in each time it becomes visible, from this many points below its position (above if negative). Not
 * animated if it is visible at the first render.
 */
export const useSlideIn = (visible: boolean, from: number) => {
  const [away] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!visible) {
      away.setValue(1);
      return;
    }
    const slide = Animated.timing(away, {
      toValue: 0,
      duration: movingFor(300),
      delay: 250,
      easing: Easing.out(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [away, visible]);
  const between = (here: number, there: number) =>
    away.interpolate({ inputRange: [0, 1], outputRange: [here, there] });
  return { opacity: between(1, 0), transform: [{ translateY: between(0, from) }] };
};
