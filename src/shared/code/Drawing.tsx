import { useMemo } from 'react';
import { PixelRatio, View } from 'react-native';
import { LoadingIndicator } from '../LoadingIndicator';
import { Path, Svg } from '../vector';
import { outlineOf, type Matrix } from './matrix';

interface Props {
  /** Undefined while it is being generated. */
  matrix?: Matrix;
  /** The width and height, including the margin. */
  size: number;
  margin: number;
}

/** Each square is a whole number of pixels wide, since scanners have trouble with blurred edges. */
const sideOf = (squares: number, room: number) => {
  const ratio = PixelRatio.get();
  return (Math.max(1, Math.floor((room * ratio) / squares)) / ratio) * squares;
};

/** Draws a code in black on white, in both themes. */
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
