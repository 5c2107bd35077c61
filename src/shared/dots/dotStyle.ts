export interface DotPlace {
  idx: number;
  curPage: number;
  maxPage: number;
}

const ACTIVE = { size: 8, opacity: 1 };
const INACTIVE = { size: 8, opacity: 0.2 };
const MEDIUM = { size: 5, opacity: 0.2 };
const SMALL = { size: 3, opacity: 0.2 };

/** From this number of pages on, only the dots near the current page are visible. */
export const SLIDING_FROM = 5;

/** Dots get smaller with the distance from the current page. */
export const getDotStyle = ({ idx, curPage, maxPage }: DotPlace) => {
  if (idx === curPage) return ACTIVE;
  if (maxPage < SLIDING_FROM) return INACTIVE;
  if (curPage < 3) return idx < 3 ? INACTIVE : idx === 3 ? MEDIUM : SMALL;
  const distance = idx - curPage;
  if (distance === -1 || distance === -2) return INACTIVE;
  return distance === -3 || distance === 1 ? MEDIUM : SMALL;
};

/** Invisible dots still take up space. */
export const isDotEmpty = ({ idx, curPage }: DotPlace) =>
  (curPage < 3 && idx >= 5) || (curPage === 3 && idx >= 6);

const EMPTY_DOT_ROOM = 9;

/** The scroll position for a page. */
export const scrollOffset = (page: number, sizeRatio: number) =>
  Math.max(0, 2 * EMPTY_DOT_ROOM + (page - 4) * EMPTY_DOT_ROOM * sizeRatio);
