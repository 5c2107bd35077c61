import { isIPhone5 } from '@/store/deviceInfo';
import { screenHeight, screenWidth } from './sizes';

/** The window as it was at start: what is measured with it keeps its size when the window changes. */
export const width = screenWidth;
export const height = screenHeight;

const base = isIPhone5() ? { width: 320, height: 568 } : { width: 375, height: 667 };

/** A length drawn for a phone of usual size, scaled to this window. */
export const remX = (length: number) => `${length * (width / base.width)}px`;
export const remY = (length: number) => `${length * (height / base.height)}px`;

export const shadow = 'box-shadow: 0px 0px 20px rgba(0, 0, 0, 0.1);  elevation: 2;';

/** On a wide screen words and buttons keep a readable width. */
export const column = { width: '100%', maxWidth: 576, alignSelf: 'center' } as const;

/** One of two buttons side by side, which may be narrower than one alone. */
export const half = { flex: 1, minWidth: 0, paddingHorizontal: 8 };
