import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Pulse } from '@/shared/Pulse';

/** Marks a time that comes from the vehicle itself. */
export const Radar = memo(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const color = useTheme().departure.realtimeLabel.default.text;
  return <Pulse size={8} color={color} duration={1000} style={[{ marginBottom: 3 }, style]} />;
});
