import { contentOffset, notchSize, screenHeight, screenWidth, TAB_BAR_HEIGHT } from './sizes';

/** Calculated at start; not updated when the phone is rotated. */
export const productsHeaderDimensions = {
  screenWidth,
  maxHeaderHeight: contentOffset + 80,
  toolbarHeight: contentOffset + 36,
  statusBarHeight: notchSize,
  minContentHeight: screenHeight - TAB_BAR_HEIGHT,
};

/** The number of refs for the reading order: header and content. */
export const PRODUCTS_HEADER_A11Y_ORDER_COUNT = 2;
