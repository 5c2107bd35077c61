import type { SearchResultItem } from '../searchResults';
import { constructSearchResultId } from '../searchTypeGuards';

export interface SearchState {
  query: string;
  /** What the server has found so far, page after page. */
  found: SearchResultItem[];
  offset: number;
  isBusy: boolean;
  error?: unknown;
}

type Ask = (query: string, offset: number) => Promise<SearchResultItem[]>;

const PAGE = 25;
const TYPING_PAUSE = 300;

/** The list may have moved on between two pages. */
const eachOnce = (items: SearchResultItem[]) => [
  ...new Map(items.map(item => [constructSearchResultId(item.data), item])).values(),
];

export const firstState: SearchState = { query: '', found: [], offset: 0, isBusy: false };

/** Asks the server as the traveller types and scrolls; only the request that was sent last may answer. */
export const createSearch = (ask: Ask, report: (state: SearchState) => void) => {
  let state = firstState;
  let latest = 0;
  let isAtEnd = false;
  let waiting: ReturnType<typeof setTimeout> | undefined;

  const change = (changes: Partial<SearchState>) => {
    state = { ...state, ...changes };
    report(state);
  };

  const run = async (offset: number) => {
    const { query } = state;
    latest += 1;
    const own = latest;
    const held = offset ? state.found : [];
    change({ found: held, offset, error: undefined, isBusy: Boolean(query) });
    if (!query) return;
    let answer: Partial<SearchState>;
    try {
      const page = await ask(query, offset);
      if (own === latest) isAtEnd = !page.length;
      answer = { found: eachOnce([...held, ...page]) };
    } catch (error) {
      answer = { error };
    }
    // While the traveller goes on typing, the next request is as good as sent.
    if (own === latest) change({ ...answer, isBusy: waiting !== undefined });
  };

  const runSoon = (offset: number) => {
    clearTimeout(waiting);
    waiting = setTimeout(() => {
      waiting = undefined;
      void run(offset);
    }, TYPING_PAUSE);
  };

  return {
    setQuery: (query: string) => {
      if (query === state.query) return;
      clearTimeout(waiting);
      waiting = undefined;
      change({ query, offset: 0, error: undefined, isBusy: true });
      // An emptied field shows the recent searches, which are here already.
      if (query) runSoon(0);
      else void run(0);
    },
    fetchMore: () => {
      const canAsk = state.found.length && !state.isBusy && !state.error && !isAtEnd;
      if (canAsk) void run(state.offset + PAGE);
    },
    refresh: () => {
      change({ error: undefined, isBusy: true });
      runSoon(state.offset);
    },
    stop: () => {
      latest += 1;
      clearTimeout(waiting);
    },
  };
};
