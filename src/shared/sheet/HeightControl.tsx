import type { KeyboardEvent } from 'react';
import { View, type ViewProps } from 'react-native';
import { t } from '@/utils/translate';
import { usePress } from '../usePress';

interface Props {
  index: number;
  last: number;
  /**
   * Called with the number of snap points to move; counted from the sheet's target, not from its current position.
   */
  onMove: (steps: number) => void;
}

const look = {
  position: 'absolute',
  top: 4,
  left: '50%',
  marginLeft: -32,
  width: 64,
  height: 24,
  borderRadius: 8,
} as ViewProps['style'];

const steps: Record<string, number> = { ArrowUp: 1, ArrowRight: 1, ArrowDown: -1, ArrowLeft: -1 };

/** An invisible control over the handle, for moving the sheet by keyboard or by click. */
export const HeightControl = ({ index, last, onMove }: Props) => {
  const press = (event: KeyboardEvent) => {
    const move = steps[event.key] ?? { Home: -last, End: last }[event.key];
    if (!move) return;
    event.preventDefault();
    onMove(move);
  };
  return (
    <View
      accessibilityRole="adjustable"
      tabIndex={0}
      aria-label={t('acc_sheet_height')}
      aria-valuemin={1}
      aria-valuemax={last + 1}
      aria-valuenow={Math.max(0, index) + 1}
      style={look}
      {...{ onKeyDown: press, onClick: usePress(() => onMove(index < last ? 1 : -1)) }}
    />
  );
};
