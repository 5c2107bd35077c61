import type { Coordinate } from './types';

const DIGITS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';
const FORMAT = 1;
const DECIMALS = 5;

/**
 * Encodes a path as a "flexible polyline" with five decimals: signed differences between points, in groups of five
 * bits.
 */
export const encodePolyline = (path: Coordinate[]): string => {
  let text = unsigned(FORMAT) + unsigned(DECIMALS);
  let lastLt = 0;
  let lastLn = 0;
  for (const { lt, ln } of path) {
    const nextLt = Math.round(lt * 10 ** DECIMALS);
    const nextLn = Math.round(ln * 10 ** DECIMALS);
    text += signed(nextLt - lastLt) + signed(nextLn - lastLn);
    lastLt = nextLt;
    lastLn = nextLn;
  }
  return text;
};

const signed = (value: number): string => unsigned(value < 0 ? -2 * value - 1 : 2 * value);

const unsigned = (value: number): string => {
  let text = '';
  let rest = value;
  while (rest > 31) {
    text += DIGITS[(rest % 32) + 32];
    rest = Math.floor(rest / 32);
  }
  return text + DIGITS[rest];
};
