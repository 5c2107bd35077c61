import { useRef, type Ref } from 'react';
import {
  Platform,
  TouchableOpacity,
  View,
  type GestureResponderEvent,
  type TouchableOpacityProps,
} from 'react-native';
import { accessibilityProps } from './accessibilityProps';

export interface SafeTouchableProps extends TouchableOpacityProps {
  /** For this long after a press that was passed on, further presses are dropped. */
  disableTimeInMs?: number;
  /** -1 takes it out of the Tab key's way, where something else leads to it. */
  tabIndex?: 0 | -1;
  ref?: Ref<View>;
}

/** The browser knows no hit slop: an unseen child that reaches beyond the touchable does the same. */
const Slop = ({ size }: { size: TouchableOpacityProps['hitSlop'] }) => {
  if (Platform.OS !== 'web' || !size) return null;
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof size === 'number' ? { top: size, bottom: size, left: size, right: size } : size;
  return <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />;
};

/** A touchable that ignores the second half of a hasty double tap. */
export const SafeTouchable = ({ disableTimeInMs = 750, onPress, children, ...props }: SafeTouchableProps) => {
  const lastPress = useRef(-Infinity);

  const press = (event: GestureResponderEvent) => {
    // Counts from the start of the app, so that setting the phone's clock cannot block a button.
    const now = performance.now();
    if (!onPress || now - lastPress.current <= disableTimeInMs) return;
    lastPress.current = now;
    onPress(event);
  };

  return (
    <TouchableOpacity {...accessibilityProps(props)} onPress={press}>
      {children}
      <Slop size={props.hitSlop} />
    </TouchableOpacity>
  );
};
