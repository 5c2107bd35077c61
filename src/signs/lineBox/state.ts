import type { Line } from '@/backend/graphqlOperations';

interface Situation {
  isCancelled: boolean;
  isFavorite: boolean;
  showState: boolean;
}

export type LineState = 'notServed' | 'favorite' | 'removed' | 'new' | 'changed';

/** There is room for one sign: what matters most to somebody who waits wins. */
export const lineStateOf = (
  line: Pick<Line, 'isRemoved' | 'isNew' | 'isChanged'>,
  { isCancelled, isFavorite, showState }: Situation,
): LineState | undefined => {
  if (isCancelled) return 'notServed';
  if (isFavorite) return 'favorite';
  if (!showState) return undefined;
  if (line.isRemoved) return 'removed';
  if (line.isNew) return 'new';
  return line.isChanged ? 'changed' : undefined;
};
