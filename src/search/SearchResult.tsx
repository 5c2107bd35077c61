import { LineSearchResult } from './results/LineSearchResult';
import { StopSearchResult } from './results/StopSearchResult';
import type { SearchResultItem } from './searchResults';
import { searchTypeGuards } from './searchTypeGuards';
import { memoised } from '@/shared/memoised';

interface Props {
  result: SearchResultItem;
  /** Highlighted in the result. */
  query: string;
  /** A press adds or removes the favorite instead of opening the result. */
  favoriteMode?: boolean;
}

/** A stop or a line. */
export const SearchResult = memoised(({ result, ...props }: Props) => {
  if (searchTypeGuards.isStopSearchResult(result)) return <StopSearchResult result={result} {...props} />;
  if (searchTypeGuards.isLineSearchResult(result)) return <LineSearchResult result={result} {...props} />;
  return null;
});
SearchResult.displayName = 'SearchResult';
