import { isIPhone5 } from '@/store/deviceInfo';
import { screenHeight, screenWidth } from './sizes';

/** The window as it was at start: what is measured with it keeps its size when the window changes. */
export const width = screenWidth;
export const height = screenHeight;

const base = isIPhone5() ? { width: 320, height: 568 } : { width: 375, height: 667 };

/** No phone is wider: beyond it a window has room for more, not for larger things. */
const WIDEST = 480;

/** A page magnified to twice its size is half as wide as a phone. */
export const isMagnified = width < 300;

/** A length drawn for a phone of usual size, scaled to this window. */
export const remX = (length: number) => `${length * (Math.min(width, height, WIDEST) / base.width)}px`;
export const remY = (length: number) => `${length * (height / base.height)}px`;

export const shadow = 'box-shadow: 0px 0px 20px rgba(0, 0, 0, 0.1);  elevation: 2;';

/** In a wide window the content of all screens stands in one column, between the same edges. */
const COLUMN = 576;

/** `side` is what a screen leaves free beside its content: in a wide window that lies outside the column. */
export const columnWidth = (side = 0) => COLUMN + 2 * side;
export const columnWith = (side: number) =>
  ({ width: '100%', maxWidth: columnWidth(side), alignSelf: 'center' }) as const;
export const column = columnWith(0);

/** One of two buttons side by side, which may be narrower than one alone. */
export const half = { flex: 1, minWidth: 0, paddingHorizontal: 8 };
