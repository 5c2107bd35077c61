import { useRef } from 'react';
import { randomUUID } from '@/utils/uuid';
import { fetchFavoriteIds, type ListName } from '../lists/fetchFavoriteIds';

/**
 * The id for saving a favorite, and whether the account already has it. When the answer to the first attempt was
 * lost, a second one with a new id would create a duplicate.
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
