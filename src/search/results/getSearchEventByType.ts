import type { SearchResultItem } from '../searchResults';

/** How the traveller came to a result. */
export const getSearchEventByType = (type: SearchResultItem['type'], query: string) => {
  if (type === 'search') return 'PRESS_SEARCH_RESULT';
  return query ? 'PRESS_SEARCH_RESULT_RECENT' : 'PRESS_RECENT_IN_SEARCH';
};
