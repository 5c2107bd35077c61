import type { RootState } from '@/store/state';
import type { Line, Stop } from '@/backend/graphqlOperations';
import { filterDuplicates, filterSearchResultByQuery, getRecentSearchResults } from './searchResults';
import { recentsActions, SmartSearch, type SearchState } from './store';

const { addToRecents, removeFromRecents, removeAllRecents, updateRecentIfExists } = recentsActions;

const stop = (id: string, name: string, more?: Partial<Stop>) =>
  ({ __typename: 'Stop', id, name, ...more }) as Stop;
const line = (id: string, numberPublic: string, description: string) =>
  ({ __typename: 'Line', id, numberPublic, description }) as Line;

const station = stop('1', 'Station');
const market = stop('2', 'Markt');
const toMarket = line('30011', '1', 'Station - Markt');

const run = (...actions: Parameters<typeof SmartSearch>[1][]) => {
  let state: SearchState | undefined;
  for (const action of actions) {
    jest.advanceTimersByTime(1000);
    state = SmartSearch(state, action);
  }
  return state!;
};
const recentsOf = (search: SearchState) =>
  getRecentSearchResults({ search } as RootState).map(({ data }) => data);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('recents stand newest first, each once, and can be renewed and removed', () => {
  const added = [station, toMarket, market, station].map(addToRecents);
  expect(recentsOf(run(...added))).toEqual([station, market, toMarket]);

  const moved = stop('2', 'Markt', { address: 'Kade 1' });
  const renewed = run(...added, updateRecentIfExists(moved), updateRecentIfExists(stop('3', 'Kade')));
  expect(recentsOf(renewed)).toEqual([station, moved, toMarket]);

  expect(recentsOf(run(...added, removeFromRecents(station)))).toEqual([market, toMarket]);
  expect(run(...added, removeAllRecents())).toMatchObject({ bffRecentStates: [], bffStopStates: {} });
  expect(recentsOf(run(...added, { type: 'LOG_OUT' }))).toHaveLength(3);
  // A renamed stop is another result.
  expect(recentsOf(run(...added, addToRecents(stop('2', 'Grote Markt'))))).toHaveLength(4);
});

test('the recent lines of earlier versions are given up once', () => {
  const added = [station, toMarket].map(addToRecents);
  const started = run(...added, { type: 'BOOT' });
  expect(recentsOf(started)).toEqual([station]);
  const next = SmartSearch(SmartSearch(started, addToRecents(toMarket)), { type: 'BOOT' });
  expect(recentsOf(next)).toHaveLength(2);
});

test.each`
  query        | found
  ${''}        | ${[station, market, toMarket]}
  ${'STATION'} | ${[station, toMarket]}
  ${'1'}       | ${[toMarket]}
  ${'nowhere'} | ${[]}
`('"$query" is looked for in names, descriptions and line numbers', ({ query, found }) => {
  const items = [station, market, toMarket].map(data => ({ type: 'recent' as const, data }));
  expect(filterSearchResultByQuery(items, query).map(({ data }) => data)).toEqual(found);
  expect(filterDuplicates(items, items.slice(1))).toEqual(items.slice(0, 1));
});
