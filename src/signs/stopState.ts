import type { Stop } from '@/backend/graphqlOperations';

export type StopState = 'favorite' | 'notServed' | 'added' | 'removed' | 'changed' | 'usual';

/** The state shown by a stop's icon. Unlike lines, favorite stops keep their icon when they aren't served. */
export const stopStateOf = (
  stop: Pick<Stop, 'isServed' | 'isNew' | 'isRemoved' | 'isChanged'>,
  { isFavorite, showState }: { isFavorite: boolean; showState: boolean },
): StopState => {
  if (isFavorite) return 'favorite';
  if (!stop.isServed) return 'notServed';
  if (!showState) return 'usual';
  if (stop.isNew) return 'added';
  if (stop.isRemoved) return 'removed';
  return stop.isChanged ? 'changed' : 'usual';
};
