import type { GestureResponderEvent } from 'react-native';

/** A double press is as quick as this, in milliseconds, and its halves are as close together. */
const PAUSE = 400;
const REACH = 24;

let last = { at: 0, x: 0, y: 0 };

/**
 * Whether a press belongs to the one before it. A widget that is added or removed makes room, and another one comes to lie
 * under the finger: the second half of a double press is not meant for that one.
 */
export const isDoublePress = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) => {
  const at = Date.now();
  const belongs = at - last.at < PAUSE && Math.hypot(x - last.x, y - last.y) < REACH;
  last = { at, x, y };
  return belongs;
};
