import type { CSSProperties } from 'react';
import type { TextStyle } from 'react-native';
import { looksLikeCard } from '@/shared/asCard';
import { usePress } from '@/shared/usePress';
import type { CellStyle } from './cellStyles';
import type { PassageBoxProps } from './partProps';

interface Styles {
  isCard: boolean;
  box: CSSProperties;
  deviation?: CSSProperties;
}

/** In CSS a unitless line height is relative to the font size. */
const written = ({ lineHeight, ...text }: TextStyle) =>
  ({ ...text, lineHeight: `${lineHeight}px` }) as CSSProperties;

const stylesOf = ({ box, time, deviation }: CellStyle): Styles => ({
  isCard: looksLikeCard(box),
  box: { ...(box as CSSProperties), ...written(time), display: 'flex', padding: 0, cursor: 'pointer' },
  deviation: deviation && { ...written(deviation), marginLeft: 3 },
});

const known = new WeakMap<CellStyle, Styles>();

/** A line can have two thousand of these, so in a browser each is a plain element. */
export const PassageBox = ({ look, time, deviation, isEntry, onPress }: PassageBoxProps) => {
  const styles = known.get(look) ?? stylesOf(look);
  known.set(look, styles);
  return (
    <button
      type="button"
      data-card={styles.isCard ? '' : undefined}
      tabIndex={isEntry ? 0 : -1}
      onClick={usePress(onPress)}
      style={styles.box}
    >
      {time}
      {deviation && <span style={styles.deviation}> {deviation}</span>}
    </button>
  );
};
