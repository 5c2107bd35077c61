import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { useTheme } from 'styled-components/native';

interface Pulse {
  intervalInMs: number;
  colorValues: string[];
}

/** Alternates between two colours, starting after one interval. */
export const useColorPulse = ({ intervalInMs, colorValues }: Pulse) => {
  const [value] = useState(() => new Animated.Value(0));

  useEffect(() => {
    let target = 0;
    const interval = setInterval(() => {
      target = 1 - target;
      Animated.timing(value, {
        toValue: target,
        duration: intervalInMs,
        useNativeDriver: false,
        isInteraction: false,
      }).start();
    }, intervalInMs);
    return () => {
      clearInterval(interval);
      value.stopAnimation();
    };
  }, [value, intervalInMs]);

  return value.interpolate({ inputRange: [0, 1], outputRange: colorValues });
};

/** A row with a pulsating background, so that a screenshot can be recognised. */
export const PulsatingBackgroundView = ({ style, ...props }: ViewProps) => {
  const { pulseColors } = useTheme().ticketComponent.default;
  const backgroundColor = useColorPulse({ intervalInMs: 1000, colorValues: pulseColors });
  return (
    <Animated.View
      {...props}
      style={[
        { flexDirection: 'row', alignItems: 'center', borderRadius: 6, padding: 6, backgroundColor },
        style,
      ]}
    />
  );
};
