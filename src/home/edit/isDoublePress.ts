import type { GestureResponderEvent } from 'react-native';

/** In milliseconds, between the two presses. */
const PAUSE = 400;
const REACH = 24;

let last = { at: 0, x: 0, y: 0 };

/**
 * Whether a press is the second half of a double press. When a widget is added or removed, the list moves, and the
 * second press would hit another widget.
 */
export const isDoublePress = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
  const at = Date.now();
  const belongs = at - last.at < PAUSE && Math.hypot(x - last.x, y - last.y) < REACH;
  last = { at, x, y };
  return belongs;
};
