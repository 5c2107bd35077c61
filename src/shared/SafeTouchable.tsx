import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

export interface SafeTouchableProps extends TouchableProps {
  /** How long further presses are ignored after a press. */
  disableTimeInMs?: number;
}

/** A touchable that ignores the second press of a double tap. */
export const SafeTouchable = ({ disableTimeInMs = 750, onPress, ...props }: SafeTouchableProps) => {
  const lastPress = useRef(-Infinity);

  const press = (event: GestureResponderEvent) => {
    // Not `Date.now()`: setting back the phone's clock would block the button.
    const now = performance.now();
    if (!onPress || now - lastPress.current <= disableTimeInMs) return;
    lastPress.current = now;
    onPress(event);
  };

  return <Touchable {...props} onPress={press} />;
};
