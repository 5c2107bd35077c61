import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Halo } from './motion/Halo';
import { memoised } from './memoised';

interface Props {
  /** The diameter of the halo at the start. The dot is half as wide, and only the dot takes up space. */
  size: number;
  color: string;
  /** In milliseconds. All pulses of the same duration are synchronised. */
  duration: number;
  style?: StyleProp<ViewStyle>;
}

const disc = (size: number, backgroundColor: string): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

/** A pulsating dot for live information. */
export const Pulse = memoised(({ size, color, duration, style }: Props) => {
  const edge = size / 4;
  return (
    <View style={[disc(size / 2, color), style]}>
      <Halo
        duration={duration}
        style={{ ...disc(size, color), position: 'absolute', top: -edge, left: -edge }}
      />
    </View>
  );
});
