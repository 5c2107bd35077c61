import type { QuerySearchArgs, SearchResult } from '@/backend/graphqlOperations';
import type { Context } from './context';

const PAGE_SIZE = 25;

/** A prefix limits the search to stops or lines. */
const limits = [
  { word: /^halte\s+/i, only: 'stop' },
  { word: /^lijn\s+/i, only: 'line' },
] as const;

export const searchQueries = {
  search(_: unknown, { input }: QuerySearchArgs, { world, records }: Context): SearchResult[] {
    const { query, coordinates } = input;
    const limit = limits.find(({ word }) => word.test(query));
    // The app sends 0, 0 without a position.
    const near = coordinates?.lt || coordinates?.ln ? coordinates : undefined;
    const hits = world.search(limit ? query.replace(limit.word, '') : query, { near, only: limit?.only });
    const offset = Math.max(0, input.offset ?? 0);
    return hits
      .slice(offset, offset + PAGE_SIZE)
      .map(hit => (hit.kind === 'stop' ? records.stop(hit.stop) : records.line(hit.line)));
  },
};
