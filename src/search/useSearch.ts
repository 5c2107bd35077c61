import { useEffect, useMemo, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { SearchDocument } from '@/backend/graphqlOperations';
import { useAppSelector } from '@/store/hooks';
import { getLocationSoon } from '@/store/location';
import { logEvent } from '@/telemetry/analytics';
import { createSearch, firstState } from './results/requests';
import {
  filterDuplicates,
  filterSearchResultByQuery,
  getRecentSearchResults,
  type SearchResultItem,
} from './searchResults';
import { searchTypeGuards } from './searchTypeGuards';

/** The prefix that makes the server return only this type. */
const kinds = {
  stop: { prefix: 'halte ', isKind: searchTypeGuards.isStopSearchResult },
  line: { prefix: 'lijn ', isKind: searchTypeGuards.isLineSearchResult },
};

type Mode = keyof typeof kinds;

/** In milliseconds. Indoors the position can take half a minute, but it only affects the order of the results. */
const TIMEOUT = 1000;

const askServer = async (query: string, offset: number, mode?: Mode): Promise<SearchResultItem[]> => {
  void logEvent('SEARCH', { query });
  const { latitude: lt, longitude: ln } = await getLocationSoon(TIMEOUT);
  const text = mode ? kinds[mode].prefix + query : query;
  const { data } = await getApolloClient().query({
    query: SearchDocument,
    variables: { input: { query: text, offset, coordinates: { lt, ln } } },
    fetchPolicy: 'no-cache',
  });
  return (data?.search ?? []).map(record => ({ type: 'search', data: record }));
};

export type Search = ReturnType<typeof useSearch>;

/** Search results while typing, recent ones first. `mode` limits them to one type. */
export const useSearch = ({ mode }: { mode?: Mode } = {}) => {
  const recents = useAppSelector(getRecentSearchResults);
  const [state, setState] = useState(firstState);
  const [search] = useState(() => createSearch((query, offset) => askServer(query, offset, mode), setState));
  useEffect(() => search.stop, [search]);

  const { query, found, offset, isBusy, error } = state;
  const results = useMemo(() => {
    const known = filterSearchResultByQuery(recents, query);
    const all = [...known, ...filterDuplicates(found, known)];
    return mode ? all.filter(kinds[mode].isKind) : all;
  }, [recents, query, found, mode]);

  return {
    results,
    query,
    error,
    loading: isBusy && offset === 0,
    loadingMore: isBusy && offset > 0,
    setQuery: search.setQuery,
    fetchMore: search.fetchMore,
    refresh: search.refresh,
  };
};
