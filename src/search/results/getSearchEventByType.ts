import type { SearchResultItem } from '../searchResults';

/** The analytics event for opening a result, depending on whether it was searched or recent. */
export const getSearchEventByType = (type: SearchResultItem['type'], query: string) => {
  if (type === 'search') return 'PRESS_SEARCH_RESULT';
  return query ? 'PRESS_SEARCH_RESULT_RECENT' : 'PRESS_RECENT_IN_SEARCH';
};
