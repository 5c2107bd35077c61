import type { ChangeStopEvent, LineChangeForStop } from '@/backend/graphqlOperations';
import { isPresent } from '@/utils/typeGuards';

const linesOf = (changes?: LineChangeForStop[] | null) =>
  (changes ?? []).map(({ line }) => line).filter(isPresent);

/** Removed lines, then new ones. */
export const changedLinesOf = ({ removedLines, addedLines }: ChangeStopEvent) => [
  ...linesOf(removedLines),
  ...linesOf(addedLines),
];
