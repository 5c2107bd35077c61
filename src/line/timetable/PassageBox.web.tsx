import type { CSSProperties } from 'react';
import type { Look } from './looks';
import type { PassageBoxProps } from './PassageBox';

interface Styles {
  box: CSSProperties;
  deviation?: CSSProperties;
}

const known = new WeakMap<Look, Styles>();

const px = (style: object) =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [name, name === 'lineHeight' ? `${value}px` : value]),
  );

const stylesOf = (look: Look) => {
  const styles = known.get(look) ?? {
    box: { ...look.box, ...px(look.time), padding: 0, cursor: 'pointer' },
    deviation: look.deviation && { ...px(look.deviation), marginLeft: 3 },
  };
  known.set(look, styles as Styles);
  return styles as Styles;
};

/** A line has up to two thousand of them, so in the browser each is a plain element. */
export const PassageBox = ({ look, time, deviation, isEntry, onPress }: PassageBoxProps) => {
  const styles = stylesOf(look);
  return (
    <button type="button" tabIndex={isEntry ? 0 : -1} onClick={onPress} style={styles.box}>
      {time}
      {deviation && <span style={styles.deviation}>{deviation}</span>}
    </button>
  );
};
