import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, View, type LayoutChangeEvent } from 'react-native';
import { movingFor } from './animate';

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

const DURATION = 300;

/**
 * Animates opening and closing. The content is unmounted while closed, so that neither keyboard nor screen reader
 * reaches it.
 */
export const Collapsible = ({ isOpen, children }: Props) => {
  const [height] = useState(() => new Animated.Value(0));
  const natural = useRef(0);
  const [isMoving, setMoving] = useState(false);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setMoving(true);
  }

  const move = () => {
    const toValue = isOpen ? natural.current : 0;
    // The height is unknown until the layout, which then starts the animation.
    if (!isMoving || (isOpen && !toValue)) return;
    Animated.timing(height, { toValue, duration: movingFor(DURATION), useNativeDriver: false }).start(
      ({ finished }) => {
        if (!finished) return;
        setMoving(false);
        if (!isOpen) natural.current = 0;
      },
    );
  };
  const moveOnChange = useEffectEvent(move);
  useEffect(() => moveOnChange(), [isOpen]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    natural.current = nativeEvent.layout.height;
    if (isMoving) move();
    else height.setValue(natural.current);
  };

  return (
    <Animated.View style={isMoving && { height, overflow: 'hidden' }}>
      {(isOpen || isMoving) && <View onLayout={measure}>{children}</View>}
    </Animated.View>
  );
};
