import { contentOffset, notchSize, screenHeight, screenWidth, TAB_BAR_HEIGHT } from './sizes';

/** Sizes of the start: they follow no later turn of the phone. */
export const productsHeaderDimensions = {
  screenWidth,
  maxHeaderHeight: contentOffset + 80,
  toolbarHeight: contentOffset + 36,
  statusBarHeight: notchSize,
  minContentHeight: screenHeight - TAB_BAR_HEIGHT,
};

/** The places that the header takes in a screen reader's order: itself, then the content. */
export const PRODUCTS_HEADER_A11Y_ORDER_COUNT = 2;
