import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isTooSoon, readPress, type Press } from '@/utils/doubleTap';
import { Touchable, type TouchableProps } from './Touchable';

export interface SafeTouchableProps extends TouchableProps {
  /** How long further presses are ignored after a press. */
  disableTimeInMs?: number;
}

/** A touchable that ignores the second press of a double tap. */
export const SafeTouchable = ({ disableTimeInMs, onPress, ...props }: SafeTouchableProps) => {
  const last = useRef<Press>(undefined);

  const pressOnce = (event: GestureResponderEvent) => {
    const press = readPress(event);
    if (!onPress || (last.current && isTooSoon(press, last.current, disableTimeInMs))) return;
    last.current = press;
    onPress(event);
  };

  return <Touchable {...props} onPress={pressOnce} />;
};
