import { Drawing } from './Drawing';
import { aztecMatrix } from './matrix';

const BLANK = 24;

interface Props {
  /** In millimetres, as makers of such codes count, each of them drawn twice as large. */
  size: number;
  value: string;
}

const POINTS_PER_MILLIMETRE = (2 * 72) / 25.4;

export const AztecCode = ({ size, value }: Props) => (
  <Drawing
    value={value}
    encode={aztecMatrix}
    size={Math.round(size * POINTS_PER_MILLIMETRE) + 2 * BLANK}
    margin={BLANK}
  />
);
