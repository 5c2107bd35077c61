import type { ReactElement } from 'react';
import { TouchableOpacity } from 'react-native';

interface Props {
  onPress?: () => void;
  label?: string;
  children: ReactElement;
}

/** Without the delay of a `SafeTouchable`, so that several badges can be pressed quickly. */
export const RowBadge = ({ onPress, label, children }: Props) =>
  onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.7}
      hitSlop={4}
      onPress={onPress}
    >
      {children}
    </TouchableOpacity>
  ) : (
    children
  );
