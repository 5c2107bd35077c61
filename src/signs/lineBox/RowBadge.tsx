import type { ReactElement } from 'react';
import { TouchableOpacity } from 'react-native';

interface Props {
  onPress?: () => void;
  label?: string;
  children: ReactElement;
}

/** Badges answer each press at once, also when one follows the other quickly. */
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
