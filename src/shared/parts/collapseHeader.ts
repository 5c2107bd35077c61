import type { Animated } from 'react-native';
import { productsHeaderDimensions } from '../productsHeaderDimensions';
import { columnWidth } from '../styleUtil';

const { maxHeaderHeight, toolbarHeight, screenWidth } = productsHeaderDimensions;
const room = maxHeaderHeight - toolbarHeight;

/** Half the average width of a letter in the collapsed title. */
const HALF_LETTER = 5.3;
/** The right edge of the back button. */
const BESIDE_ARROW = 60;

/** The average width of a letter, relative to the font size. */
const LETTER = 0.63;
const MIN_FONT_SIZE = 14;

/** Shrinks the font of a long title, so that it fits on one line. */
const fit = (fontSize: number, { length }: string, room: number) =>
  Math.max(MIN_FONT_SIZE, Math.min(fontSize, room / (length * LETTER)));

interface Title {
  title: string;
  titleFontSize: number;
  collapsedFontSize: number;
}

/** The animated styles of the header, by scroll position. */
export const collapseHeader = (
  scroll: Animated.Value,
  { title, titleFontSize, collapsedFontSize }: Title,
) => {
  const follow = (inputRange: number[], outputRange: number[]) =>
    scroll.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const whileCollapsing = (from: number, to: number) => follow([0, room - 24], [from, to]);
  const width = Math.min(screenWidth, columnWidth(24));
  return {
    header: { height: whileCollapsing(maxHeaderHeight, toolbarHeight) },
    picture: { height: follow([0, room - 20], [maxHeaderHeight, toolbarHeight]) },
    title: {
      left: whileCollapsing(24, Math.max(BESIDE_ARROW, width / 2 - title.length * HALF_LETTER)),
      bottom: whileCollapsing(16, 12),
      fontSize: whileCollapsing(
        fit(titleFontSize, title, width - 32),
        fit(collapsedFontSize, title, width - BESIDE_ARROW - 8),
      ),
    },
    line: { opacity: follow([0, room - 24, room - 16], [0, 0, 1]) },
  };
};
