import { useEffect, useState } from 'react';
import { Drawing } from './Drawing';
import { aztecMatrix, type Matrix } from './matrix';

const BLANK = 24;

interface Props {
  /** In millimetres, as given by the ticket; drawn at twice the size. */
  size: number;
  value: string;
}

const POINTS_PER_MILLIMETRE = (2 * 72) / 25.4;

/** The old code stays until the new one is ready. */
export const AztecCode = ({ size, value }: Props) => {
  const [matrix, setMatrix] = useState<Matrix>();

  useEffect(() => {
    let isWanted = true;
    aztecMatrix(value).then(
      made => isWanted && setMatrix(made),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [value]);

  return (
    <Drawing matrix={matrix} size={Math.round(size * POINTS_PER_MILLIMETRE) + 2 * BLANK} margin={BLANK} />
  );
};
