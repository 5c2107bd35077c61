import type { Line } from '@/backend/graphqlOperations';

interface Situation {
  isCancelled: boolean;
  isFavorite: boolean;
  showState: boolean;
}

export type LineState = 'notServed' | 'favorite' | 'removed' | 'new' | 'changed';

/** A badge has room for one icon: the most important state for waiting travellers is chosen. */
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
