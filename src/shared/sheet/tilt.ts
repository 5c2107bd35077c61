type Transform = { translateX: number } | { translateY: number } | { rotate: string };

/** Applies the transforms around a point, given relative to the view's centre. */
export const transformOrigin = ({ x, y }: { x: number; y: number }, ...transforms: Transform[]) => {
  'worklet';
  return [{ translateX: x }, { translateY: y }, ...transforms, { translateX: -x }, { translateY: -y }];
};

const mostTilted = Math.PI / 6;

const tilt = (index: number, side: -1 | 1) => {
  'worklet';
  // From -1 (lowest) to 1 (highest), also when the sheet is dragged beyond its ends.
  const place = Math.max(-1, Math.min(index - 1, 1));
  const angle = -side * place * mostTilted;
  return {
    transform: transformOrigin({ x: 0, y: place }, { rotate: `${angle}rad` }, { translateX: side * 5 }),
  };
};

export const leftTilt = (index: number) => {
  'worklet';
  return tilt(index, -1);
};

export const rightTilt = (index: number) => {
  'worklet';
  return tilt(index, 1);
};
