import type { Line, Stop } from '@/backend/graphqlOperations';
import { createSelector } from '@/store/createSelector';
import { constructSearchResultId, searchTypeGuards } from './searchTypeGuards';

export interface SearchResultItem {
  type: 'search' | 'recent';
  data: Stop | Line;
}

const { isStop, isLine } = searchTypeGuards;

/** Newest first. */
export const getRecentSearchResults = createSelector(
  ({ search }) => [search.bffRecentStates, search.bffStopStates, search.bffLineStates],
  (entries, stops, lines): SearchResultItem[] => {
    const newestFirst = [...entries].sort((a, b) => b.timestamp - a.timestamp);
    return [...new Set(newestFirst.map(({ id }) => id))].flatMap(id => {
      const data = stops[id] ?? lines[id];
      return data ? [{ type: 'recent', data }] : [];
    });
  },
);

const searchResultMatchesQuery = ({ data }: SearchResultItem, query: string) => {
  const contains = (text?: string | null) => !!text?.toLowerCase().includes(query.toLowerCase());
  if (isStop(data)) return !query || contains(data.name);
  if (isLine(data)) return !query || contains(data.description) || contains(data.numberPublic);
  return false;
};

export const filterSearchResultByQuery = (items: SearchResultItem[], query: string) =>
  items.filter(item => searchResultMatchesQuery(item, query));

/** Removes the items that are also in `others`. */
export const filterDuplicates = (items: SearchResultItem[], others: SearchResultItem[]) => {
  const known = new Set(others.map(({ data }) => constructSearchResultId(data)));
  return items.filter(({ data }) => !known.has(constructSearchResultId(data)));
};
