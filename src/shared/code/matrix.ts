import qrcode from 'qrcode-generator';
import { untilLoaded } from '../lazyWithRetry';

/** True for dark squares, row by row. */
export type Matrix = boolean[][];

const toBytes = (text: string) => new TextEncoder().encode(text);

const square = (size: number, isDark: (row: number, column: number) => boolean): Matrix =>
  Array.from({ length: size }, (_, row) => Array.from({ length: size }, (__, column) => isDark(row, column)));

export const qrMatrix = (text: string): Matrix => {
  const code = qrcode(0, 'M');
  // The generator expects one character per byte.
  code.addData(String.fromCharCode(...toBytes(text)));
  code.make();
  return square(code.getModuleCount(), (row, column) => code.isDark(row, column));
};

/** Only used by tickets of other operators, so the generator is loaded on first use. */
export const aztecMatrix = async (text: string): Promise<Matrix> => {
  const { default: Encoder } = await untilLoaded(
    () => import('@zxing/library/esm/core/aztec/encoder/Encoder'),
  );
  const code = Encoder.encodeBytes(toBytes(text)).getMatrix();
  return square(code.getWidth(), (row, column) => code.get(column, row));
};

/** One SVG path for all dark squares, with a box for each run in a row. */
export const outlineOf = (matrix: Matrix) =>
  matrix
    .flatMap((row, y) =>
      row.map((isDark, x) => {
        if (!isDark || row[x - 1]) return '';
        const end = row.indexOf(false, x);
        const length = (end < 0 ? row.length : end) - x;
        return `M${x} ${y}h${length}v1h-${length}z`;
      }),
    )
    .join('');
