import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Halo } from './motion/Halo';

interface Props {
  /** Of the halo when it starts; the dot is half as wide. */
  size: number;
  color: string;
  /** In milliseconds. All pulses of one duration beat together. */
  duration: number;
  style?: StyleProp<ViewStyle>;
}

const disc = (size: number, backgroundColor: string): ViewStyle => ({
  position: 'absolute',
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

/** A dot that shows that something is live. */
export const Pulse = memo(({ size, color, duration, style }: Props) => (
  <View style={[{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }, style]}>
    <Halo duration={duration} style={disc(size, color)} />
    <View style={disc(size * 0.6, color)} />
  </View>
));
