import { useMemo } from 'react';
import { PixelRatio, View } from 'react-native';
import { LoadingIndicator } from '../LoadingIndicator';
import { Path, Svg } from '../vector';
import { outlineOf, type Matrix } from './matrix';

interface Props {
  /** Absent while it is being made. */
  matrix?: Matrix;
  /** The side of the drawing, its blank margin counted. */
  size: number;
  margin: number;
}

/** Every square is as many whole pixels wide as fit: no scanner likes blurred edges. */
const sideOf = (squares: number, room: number) => {
  const ratio = PixelRatio.get();
  return (Math.max(1, Math.floor((room * ratio) / squares)) / ratio) * squares;
};

/** Draws a code in black on its own white ground, whatever the theme. */
export const Drawing = ({ matrix, size, margin }: Props) => {
  const outline = useMemo(() => matrix && outlineOf(matrix), [matrix]);
  const squares = matrix?.length ?? 1;
  const side = sideOf(squares, size - 2 * margin);
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      {outline ? (
        <Svg width={side} height={side} viewBox={`0 0 ${squares} ${squares}`}>
          <Path d={outline} fill="#000000" />
        </Svg>
      ) : (
        <LoadingIndicator color="#000000" />
      )}
    </View>
  );
};
