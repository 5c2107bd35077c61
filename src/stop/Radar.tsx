import { memo } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Pulse } from '@/shared/Pulse';

const styles = StyleSheet.create({ raised: { marginBottom: 5 } });

/** Marks a time that comes from the vehicle itself. */
export const Radar = memo(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const color = useTheme().departure.realtimeLabel.default.text;
  return <Pulse size={8} color={color} duration={1000} style={[styles.raised, style]} />;
});
