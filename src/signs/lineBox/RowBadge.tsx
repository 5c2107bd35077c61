import type { ReactElement } from 'react';
import { Touchable } from '@/shared/Touchable';

/** In points on each side: half of the gap between the badges. */
const slop = { top: 4, bottom: 4, left: 4, right: 4 };

interface Props {
  onPress?: () => void;
  label?: string;
  children: ReactElement;
}

/** Without the delay of a `SafeTouchable`, so that several badges can be pressed quickly. */
export const RowBadge = ({ onPress, label, children }: Props) =>
  onPress ? (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.7}
      hitSlop={slop}
      onPress={onPress}
    >
      {children}
    </Touchable>
  ) : (
    children
  );
