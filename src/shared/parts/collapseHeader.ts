import type { Animated } from 'react-native';
import { productsHeaderDimensions } from '../productsHeaderDimensions';
import { columnWidth } from '../styleUtil';

const { maxHeaderHeight, toolbarHeight, screenWidth } = productsHeaderDimensions;
const room = maxHeaderHeight - toolbarHeight;

/** About half a letter of the collapsed title. */
const HALF_LETTER = 5.3;
/** Where the arrow back ends. */
const BESIDE_ARROW = 60;

interface Title {
  title: string;
  titleFontSize: number;
  collapsedFontSize: number;
}

/** How the header looks for each position of the content below it. */
export const collapseHeader = (
  scroll: Animated.Value,
  { title, titleFontSize, collapsedFontSize }: Title,
) => {
  const follow = (inputRange: number[], outputRange: number[]) =>
    scroll.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const whileCollapsing = (from: number, to: number) => follow([0, room - 24], [from, to]);
  return {
    header: { height: whileCollapsing(maxHeaderHeight, toolbarHeight) },
    picture: { height: follow([0, room - 20], [maxHeaderHeight, toolbarHeight]) },
    title: {
      left: whileCollapsing(
        24,
        Math.max(BESIDE_ARROW, Math.min(screenWidth, columnWidth(24)) / 2 - title.length * HALF_LETTER),
      ),
      bottom: whileCollapsing(16, 12),
      fontSize: whileCollapsing(titleFontSize, collapsedFontSize),
    },
    line: { opacity: follow([0, room - 24, room - 16], [0, 0, 1]) },
  };
};
