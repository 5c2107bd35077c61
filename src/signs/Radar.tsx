import { memo } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { Pulse } from '@/shared/Pulse';

// Stands on the line of the text beside it, where it would look fallen.
const styles = StyleSheet.create({ raised: { bottom: 3 } });

/** Marks a time that comes from the vehicle itself. */
export const Radar = memo(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const color = useTheme().departure.realtimeLabel.default.text;
  return <Pulse size={8} color={color} duration={1000} style={[styles.raised, style]} />;
});
