export type RowVisibility = 'UP' | 'VISIBLE' | 'DOWN';

export const topOfRow = (heights: number[], index: number) =>
  heights.slice(0, Math.max(0, index)).reduce((sum, height) => sum + height, 0);

/** Whether a row is above, inside or below the visible part of the list. Index -1 counts as visible. */
export const getRowVisibility = (
  heights: number[],
  index: number,
  { offset, height }: { offset: number; height: number },
): RowVisibility => {
  if (index < 0) return 'VISIBLE';
  if (topOfRow(heights, index + 1) < offset) return 'UP';
  return topOfRow(heights, index) > offset + height ? 'DOWN' : 'VISIBLE';
};
