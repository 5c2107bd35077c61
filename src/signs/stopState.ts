import type { Stop } from '@/backend/graphqlOperations';

export type StopState = 'favorite' | 'notServed' | 'added' | 'removed' | 'changed' | 'usual';

/** What a stop's icon says of it. Other than with lines, a favorite stays one while it is not served. */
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
