import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Halo } from './motion/Halo';
import { memoised } from './memoised';

interface Props {
  /** Of the halo when it starts; the dot, which alone takes up room, is half as wide. */
  size: number;
  color: string;
  /** In milliseconds. All pulses of one duration beat together. */
  duration: number;
  style?: StyleProp<ViewStyle>;
}

const disc = (size: number, backgroundColor: string): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

/** A dot that shows that something is live. */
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
