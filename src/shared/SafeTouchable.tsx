import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

export interface SafeTouchableProps extends TouchableProps {
  /** For this long after a press that was passed on, further presses are dropped. */
  disableTimeInMs?: number;
}

/** A touchable that ignores the second half of a hasty double tap. */
export const SafeTouchable = ({ disableTimeInMs = 750, onPress, ...props }: SafeTouchableProps) => {
  const lastPress = useRef(-Infinity);

  const press = (event: GestureResponderEvent) => {
    // Counts from the start of the app, so that setting the phone's clock cannot block a button.
    const now = performance.now();
    if (!onPress || now - lastPress.current <= disableTimeInMs) return;
    lastPress.current = now;
    onPress(event);
  };

  return <Touchable {...props} onPress={press} />;
};
