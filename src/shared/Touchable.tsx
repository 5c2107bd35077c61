import type { Ref } from 'react';
import { Platform, TouchableOpacity, View, type TouchableOpacityProps } from 'react-native';
import { accessibilityProps } from './accessibilityProps';

export interface TouchableProps extends TouchableOpacityProps {
  /** -1 takes it out of the Tab key's way, where something else leads to it. */
  tabIndex?: 0 | -1;
  ref?: Ref<View>;
}

/** What a finger needs. */
const LEAST = 44;

/**
 * The browser knows no hit slop: an unseen child that reaches beyond the touchable does the same. The same on all sides,
 * it is also never too small for a finger.
 */
const Slop = ({ size }: { size: TouchableOpacityProps['hitSlop'] }) => {
  if (Platform.OS !== 'web' || !size) return null;
  if (typeof size === 'number') {
    const side = `max(100% + ${2 * size}px, ${LEAST}px)` as `${number}%`;
    const around = { left: '50%', top: '50%', width: side, height: side } as const;
    return <View style={{ position: 'absolute', ...around, transform: 'translate(-50%, -50%)' }} />;
  }
  const { top = 0, bottom = 0, left = 0, right = 0 } = size;
  return <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />;
};

/** Answers every press. Nearly everything wants a `SafeTouchable` instead. */
export const Touchable = ({ children, ...props }: TouchableProps) => (
  <TouchableOpacity {...accessibilityProps(props)}>
    {children}
    <Slop size={props.hitSlop} />
  </TouchableOpacity>
);
