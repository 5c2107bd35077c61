import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { movingFor } from './animate';

interface Slide {
  isHidden: boolean;
  duration: number;
  /** In milliseconds, before hiding. */
  delay?: number;
  onEnd: () => void;
}

/** Animates between 0 (visible) and 1 (hidden), and calls `onEnd` after each animation. */
export const useSlide = ({ isHidden, duration, delay = 0, onEnd }: Slide, startsHidden = false) => {
  const [progress] = useState(() => new Animated.Value(startsHidden ? 1 : 0));
  const end = useRef(onEnd);
  useEffect(() => {
    end.current = onEnd;
  });

  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: isHidden ? 1 : 0,
      duration: movingFor(duration),
      delay: isHidden ? delay : 0,
      easing: Easing.out(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({ finished }) => finished && end.current());
    return () => slide.stop();
  }, [progress, isHidden, duration, delay]);

  return progress;
};
