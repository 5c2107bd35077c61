import { useCallback } from 'react';
import type { Line } from '@/backend/graphqlOperations';
import { useFavoriteIds } from '@/profile/favoriteIds';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { splitAndSortLines } from './lineBox/splitAndSortLines';

/** Returns a function that decides which lines get a badge, favorites first, and which are counted in "+N". */
export const useSplitAndSortLines = () => {
  const favoriteIds = useFavoriteIds('lineGroups');
  const sortByNumber = useAppSelector(isFeatureEnabled('frontend_line_sorting'));
  return useCallback(
    (lines: Line[], limit?: number) => splitAndSortLines(lines, { favoriteIds, sortByNumber, limit }),
    [favoriteIds, sortByNumber],
  );
};
