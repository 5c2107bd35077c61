import type { KeyboardEvent } from 'react';
import { View, type ViewProps } from 'react-native';
import { t } from '@/utils/translate';

interface Props {
  index: number;
  last: number;
  /** By so many snap points, up or down; from where the sheet is going, not from where it is. */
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

/** Lies unseen over the bars of the handle, so that a keyboard or a single click moves the sheet, too. */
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
      {...{ onKeyDown: press, onClick: () => onMove(index < last ? 1 : -1) }}
    />
  );
};
