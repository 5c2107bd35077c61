import { useContext } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { memoised } from '@/shared/memoised';
import { Pulse } from '@/shared/Pulse';
import { LiveContext } from './LiveContext';

// Centred on the letters beside it.
const styles = StyleSheet.create({ raised: { bottom: 3 } });

/** The animated icon beside live times. Hidden when they are no longer being refreshed. */
export const Radar = memoised(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const color = useTheme().departure.realtimeLabel.default.text;
  return (
    useContext(LiveContext) && <Pulse size={8} color={color} duration={1000} style={[styles.raised, style]} />
  );
});
