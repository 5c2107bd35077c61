import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform } from 'react-native';

interface Props<Content> {
  /** While there is some it shows; what was there last stays until it has left. */
  content?: Content;
  from: 'top' | 'bottom';
  children: (content: Content) => ReactNode;
}

/** Moves a message in from an edge of the screen, over everything else, and out again. */
export const Slide = <Content,>({ content, from, children }: Props<Content>) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [last, setLast] = useState(content);
  if (content !== undefined && content !== last) setLast(() => content);

  const isShown = content !== undefined;
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration: 250,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start(({ finished }) => {
      if (finished && !isShown) setLast(undefined);
    });
    return () => animation.stop();
  }, [isShown, progress]);

  if (last === undefined) return null;
  const away = from === 'top' ? -160 : 160;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  return (
    <Animated.View
      pointerEvents="box-none"
      style={{ position: 'absolute', left: 0, right: 0, [from]: 0, zIndex: 1, transform: [{ translateY }] }}
    >
      {children(last)}
    </Animated.View>
  );
};
