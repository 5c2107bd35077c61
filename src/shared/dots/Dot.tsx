import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { getDotStyle, isDotEmpty, type DotPlace } from './dotStyle';

interface Props extends DotPlace {
  sizeRatio: number;
  activeColor: string;
  inactiveColor?: string;
}

export const EmptyDot = ({ sizeRatio }: { sizeRatio: number }) => (
  <View style={{ width: 3 * sizeRatio, height: 3 * sizeRatio, margin: 3 * sizeRatio }} />
);

/** Animates its size and colour when the page changes. */
export const Dot = ({ sizeRatio, activeColor, inactiveColor = activeColor, ...place }: Props) => {
  const size = getDotStyle(place).size * sizeRatio;
  const color = place.idx === place.curPage ? activeColor : inactiveColor;
  const [change, setChange] = useState(() => ({
    from: { size: 3 * sizeRatio, color: activeColor },
    to: { size, color },
    progress: new Animated.Value(0),
  }));
  if (change.to.size !== size || change.to.color !== color) {
    setChange({ from: change.to, to: { size, color }, progress: new Animated.Value(0) });
  }

  const { from, to, progress } = change;
  useEffect(() => {
    const grow = Animated.timing(progress, { toValue: 1, duration: 300, useNativeDriver: false });
    grow.start();
    return () => grow.stop();
  }, [progress]);

  if (isDotEmpty(place)) return <EmptyDot sizeRatio={sizeRatio} />;
  const between = (outputRange: string[] | number[]) =>
    progress.interpolate({ inputRange: [0, 1], outputRange });
  const side = between([from.size, to.size]);
  return (
    <Animated.View
      style={{
        width: side,
        height: side,
        margin: 3 * sizeRatio,
        borderRadius: between([from.size / 2, to.size / 2]),
        backgroundColor: between([from.color, to.color]),
      }}
    />
  );
};
