import { useState } from 'react';
import { View, type GestureResponderEvent } from 'react-native';
import { useTheme } from 'styled-components/native';
import { accessibilityProps } from '../accessibilityProps';

interface Props {
  /** The number of steps. */
  length: number;
  position: number;
  onSlide: (position: number) => void;
  onSlideEnd: () => void;
}

const THUMB = 28;
const DOT = 10;
const HEIGHT = 44;

const round = (size: number) => ({
  position: 'absolute' as const,
  top: (HEIGHT - size) / 2,
  width: size,
  height: size,
  marginLeft: -size / 2,
  borderRadius: size / 2,
});

const line = { position: 'absolute' as const, top: HEIGHT / 2 - 2, left: 0, height: 4, borderRadius: 2 };

/** The thumb jumps to a finger and follows it step by step. Hidden from screen readers, which use the buttons. */
export const SliderTrack = ({ length, position, onSlide, onSlideEnd }: Props) => {
  const { min, max } = useTheme().routeplanner.routeOptions.track;
  const [width, setWidth] = useState(0);
  const last = Math.max(1, length - 1);
  const at = (step: number) => `${(step / last) * 100}%` as const;

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const share = (nativeEvent.locationX - THUMB / 2) / (width - THUMB);
    const step = Math.max(0, Math.min(Math.round(share * last), length - 1));
    if (step !== position) onSlide(step);
  };

  return (
    <View
      {...accessibilityProps({ accessibilityElementsHidden: true })}
      // Presses on children would have coordinates relative to them.
      pointerEvents="box-only"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
      onResponderRelease={onSlideEnd}
      onResponderTerminate={onSlideEnd}
      style={{ height: HEIGHT, paddingHorizontal: THUMB / 2 }}
    >
      <View style={{ height: HEIGHT }}>
        <View style={[line, { width: '100%', backgroundColor: max }]} />
        <View style={[line, { width: at(position), backgroundColor: min }]} />
        {Array.from({ length }, (_, step) => (
          <View
            key={step}
            style={[round(DOT), { left: at(step), backgroundColor: step < position ? min : max }]}
          />
        ))}
        <View
          style={[
            round(THUMB),
            { left: at(position), backgroundColor: min, boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.25)' },
          ]}
        />
      </View>
    </View>
  );
};
