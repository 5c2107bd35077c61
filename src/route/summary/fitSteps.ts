import { MORE_WIDTH } from '../icons/MinuteIcons';

export const ARROW_WIDTH = 16;

/**
 * How many icons with arrows fit beside `usedWidth`, and whether the "more" icon is needed for the others. If there
 * is no room for it, it replaces the last icon.
 */
export const fitSteps = (widths: number[], usedWidth: number, maxWidth: number) => {
  let used = usedWidth;
  for (const [index, width] of widths.entries()) {
    const room = width + (index === widths.length - 1 ? 0 : ARROW_WIDTH);
    if (used + room > maxWidth) {
      const hasRoomForMore = used + MORE_WIDTH <= maxWidth;
      return { count: hasRoomForMore ? index : Math.max(0, index - 1), hasMore: true };
    }
    used += room;
  }
  return { count: widths.length, hasMore: false };
};
