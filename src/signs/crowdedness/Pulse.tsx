import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

const step = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, {
    toValue,
    duration,
    delay,
    easing: Easing.ease,
    useNativeDriver: true,
    isInteraction: false,
  });

/** Pulsates for sixteen seconds, to show that the icon can be pressed. */
export const Pulse = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => {
  const [beat] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const heart = Animated.loop(
      Animated.sequence([
        step(beat, 0, 400),
        step(beat, 1, 200),
        step(beat, 1.25, 400),
        step(beat, 1, 200, 400),
      ]),
      { iterations: 10 },
    );
    heart.start();
    return () => heart.stop();
  }, [beat]);

  const scale = beat.interpolate({ inputRange: [0, 1, 1.25], outputRange: [0.8, 1, 1.25] });
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
