import { MORE_WIDTH } from '../icons/MinuteIcons';

export const ARROW_WIDTH = 16;

/**
 * How many icons fit beside what already takes `usedWidth`, each with an arrow to the next one, and whether "more" has
 * to say that there are others. It takes the place of the last icon where there is no room left for it.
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
