import { useRef } from 'react';
import { randomUUID } from '@/utils/uuid';
import { fetchFavoriteIds, type ListName } from '../lists/fetchFavoriteIds';

/**
 * Under which id a favorite is saved, and whether the account has it already. The answer to an earlier attempt may have
 * got lost: who tries again wants no second one.
 */
export const useStableId = (list: ListName, editedId?: string) => {
  const tried = useRef<string>(undefined);
  return async () => {
    if (editedId) return { id: editedId, isKept: true };
    const before = tried.current;
    if (before && (await fetchFavoriteIds(list)).includes(before)) return { id: before, isKept: true };
    const id = randomUUID();
    tried.current = id;
    return { id, isKept: false };
  };
};
