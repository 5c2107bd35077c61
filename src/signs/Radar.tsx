import { useContext } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { memoised } from '@/shared/memoised';
import { Pulse } from '@/shared/Pulse';
import { LiveContext } from './LiveContext';

// Lifted to the middle of the letters beside it.
const styles = StyleSheet.create({ raised: { bottom: 3 } });

/** Marks a time that comes from the vehicle itself, for as long as it is followed. */
export const Radar = memoised(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const color = useTheme().departure.realtimeLabel.default.text;
  return (
    useContext(LiveContext) && <Pulse size={8} color={color} duration={1000} style={[styles.raised, style]} />
  );
});
