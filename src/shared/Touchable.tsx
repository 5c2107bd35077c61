import type { Ref } from 'react';
import type { PressableProps, TouchableOpacityProps } from 'react-native';
// oxlint-disable-next-line no-restricted-imports -- they get the guard against double taps here
import { Platform, Pressable, TouchableOpacity, View } from 'react-native';
import { accessibilityProps } from './accessibilityProps';
import { asCard, looksLikeCard } from './asCard';
import { useKeptFocus } from './useKeptFocus';
import { usePress } from './usePress';

export interface TouchableProps extends TouchableOpacityProps {
  /** -1 removes it from the tab order, if it can be reached in another way. */
  tabIndex?: 0 | -1;
  /** It moves when its list changes: then the second tap of a double tap doesn't press what has come in its place. */
  isMoving?: boolean;
  ref?: Ref<View>;
}

/** The smallest size for a finger, in points. */
const MIN_SIZE = 44;

/** Browsers have no hit slop: an invisible child extends the touchable area, to at least the size of a finger. */
const Slop = ({ size }: { size: TouchableOpacityProps['hitSlop'] }) => {
  if (Platform.OS !== 'web' || !size) return null;
  if (typeof size === 'number') {
    const side = `max(100% + ${2 * size}px, ${MIN_SIZE}px)` as `${number}%`;
    const around = { left: '50%', top: '50%', width: side, height: side } as const;
    return <View style={{ position: 'absolute', ...around, transform: 'translate(-50%, -50%)' }} />;
  }
  const { top = 0, bottom = 0, left = 0, right = 0 } = size;
  return <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />;
};

/** Passes on every press, however fast they follow each other: usually `SafeTouchable` is the right choice. */
export const Touchable = ({ children, ref, isMoving, onPress, ...props }: TouchableProps) => (
  <TouchableOpacity
    {...(Platform.OS === 'web' && looksLikeCard(props.style) && asCard)}
    {...accessibilityProps(props)}
    ref={useKeptFocus(props.disabled, ref)}
    onPress={usePress(onPress, isMoving)}
  >
    {children}
    <Slop size={props.hitSlop} />
  </TouchableOpacity>
);

/** An area without a look, such as the surroundings of a dialog. */
export const PressArea = ({ onPress, ...props }: PressableProps & { ref?: Ref<View> }) => (
  <Pressable {...props} onPress={usePress(onPress ?? undefined)} />
);
