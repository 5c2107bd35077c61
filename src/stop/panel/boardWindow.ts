import type { StopPassage } from '@/backend/graphqlOperations';
import { timeOf } from '@/signs/departures';

const leavesAfter =
  (date: Date) =>
  ({ realtime, planned }: StopPassage) =>
    Date.parse(timeOf('departure', realtime, planned) ?? '') > date.getTime();

/**
 * Which departures of an answer to show. The answer starts some time before the requested moment: for a chosen time
 * the list starts with the first departure after it, and earlier ones can be revealed.
 */
export const boardWindow = (passages: StopPassage[], chosen: Date | undefined, revealed: number) => {
  const first = chosen ? Math.max(0, passages.findIndex(leavesAfter(chosen))) : 0;
  const start = Math.max(0, first - revealed);
  return { passages: passages.slice(start), hasMore: start > 0 };
};
