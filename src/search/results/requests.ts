import type { SearchResultItem } from '../searchResults';
import { constructSearchResultId } from '../searchTypeGuards';

export interface SearchState {
  query: string;
  /** All results so far, from all pages. */
  found: SearchResultItem[];
  offset: number;
  isBusy: boolean;
  error?: unknown;
}

type Ask = (query: string, offset: number) => Promise<SearchResultItem[]>;

const PAGE = 25;
const TYPING_PAUSE = 300;

/** Removes duplicates, which appear when the results change between two pages. */
const eachOnce = (items: SearchResultItem[]) => [
  ...new Map(items.map(item => [constructSearchResultId(item.data), item])).values(),
];

export const firstState: SearchState = { query: '', found: [], offset: 0, isBusy: false };

/**
 * Sends a request when the traveller has stopped typing, and for further pages. Only the latest request's answer is
 * used.
 */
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
    // Still busy if another request is about to be sent.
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
      // For an empty field the recent searches are shown, which need no request.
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
