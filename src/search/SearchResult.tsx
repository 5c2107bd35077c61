import { LineSearchResult } from './results/LineSearchResult';
import { StopSearchResult } from './results/StopSearchResult';
import type { SearchResultItem } from './searchResults';
import { searchTypeGuards } from './searchTypeGuards';
import { memoised } from '@/shared/memoised';

interface Props {
  result: SearchResultItem;
  /** What was searched for stands out in it. */
  query: string;
  /** A press makes it a favorite, or no longer one. */
  favoriteMode?: boolean;
}

/** A stop or a line that was found. */
export const SearchResult = memoised(({ result, ...props }: Props) => {
  if (searchTypeGuards.isStopSearchResult(result)) return <StopSearchResult result={result} {...props} />;
  if (searchTypeGuards.isLineSearchResult(result)) return <LineSearchResult result={result} {...props} />;
  return null;
});
SearchResult.displayName = 'SearchResult';
