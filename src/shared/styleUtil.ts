import { Platform, type TextStyle, type ViewStyle } from 'react-native';
import { isIPhone5 } from '@/store/deviceInfo';
import { screenHeight, screenWidth } from './sizes';

/** The window's width at start; not updated. */
export const width = screenWidth;
export const height = screenHeight;

const base = isIPhone5() ? { width: 320, height: 568 } : { width: 375, height: 667 };

/** Sizes only scale between the widths of the smallest and the largest phones. */
const [NARROWEST, WIDEST] = [320, 480];

/** True in a browser zoomed to 200 percent, where the page is only half as wide. */
export const isMagnified = width < 300;

/** Scales a length that was designed for a phone of normal size. */
export const remX = (length: number) =>
  `${length * (Math.max(NARROWEST, Math.min(width, height, WIDEST)) / base.width)}px`;
export const remY = (length: number) => `${length * (height / base.height)}px`;

/**
 * In a browser, letters inside a view with this style keep their size if the traveller has set larger ones: there
 * `allowFontScaling` does nothing, and the window doesn't tell the size of letters, so that a fixed box can't grow.
 */
export const fixedLetters: TextStyle = Platform.OS === 'web' ? ({ textSizeAdjust: '100%' } as TextStyle) : {};

/**
 * For the text in a row that wraps: fills the room beside the others. In a browser, with large letters, it gets a line of
 * its own as soon as its longest word would have to break.
 */
export const fillsRow: ViewStyle =
  Platform.OS === 'web'
    ? { flexGrow: 1, flexShrink: 1, flexBasis: 'min-content' as 'auto', minWidth: 0 }
    : { flex: 1 };

/** For a text in a field, which can't wrap: in a browser with large letters it grows less. */
export const inField = { numberOfLines: 1, fixedLines: true, dataSet: { field: '' } };

/**
 * For buttons side by side in a row that wraps: all equally wide. In a browser, with large letters, each gets a line of
 * its own as soon as a word would have to break.
 */
export const sideBySide: ViewStyle =
  Platform.OS === 'web'
    ? { flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: 'min-content' as 'auto' }
    : { flex: 1 };

/** The width of the content's column in a wide window. */
const COLUMN = 576;

/** `side` is the screen's own horizontal padding, which is outside the column. */
export const columnWidth = (side = 0) => COLUMN + 2 * side;
export const columnWith = (side: number) =>
  ({ width: '100%', maxWidth: columnWidth(side), alignSelf: 'center' }) as const;
export const column = columnWith(0);
