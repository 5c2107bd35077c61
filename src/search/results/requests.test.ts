import type { Stop } from '@/backend/graphqlOperations';
import type { SearchResultItem } from '../searchResults';
import { createSearch, type SearchState } from './requests';

const items = (from: number, to: number): SearchResultItem[] =>
  Array.from({ length: to - from }, (_, index) => ({
    type: 'search',
    data: { __typename: 'Stop', id: String(from + index), name: 'Stop' } as Stop,
  }));

const start = () => {
  const answers: { resolve: (page: SearchResultItem[]) => void; reject: (error: Error) => void }[] = [];
  const ask = jest.fn(
    (_query: string, _offset: number) =>
      new Promise<SearchResultItem[]>((resolve, reject) => answers.push({ resolve, reject })),
  );
  const seen: { state?: SearchState } = {};
  const search = createSearch(ask, state => {
    seen.state = state;
  });
  const answer = async (index: number, page?: SearchResultItem[]) => {
    if (page) answers[index]?.resolve(page);
    else answers[index]?.reject(new Error('offline'));
    await jest.advanceTimersByTimeAsync(0);
  };
  const shown = () => ({
    ids: seen.state?.found.map(({ data }) => Number(data.id)),
    isBusy: seen.state?.isBusy,
    hasError: Boolean(seen.state?.error),
  });
  return { ...search, ask, answer, shown };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a burst of typing is one question, and the wait shows from the first letter', async () => {
  const { setQuery, ask, answer, shown } = start();
  setQuery('L');
  expect(shown().isBusy).toBe(true);
  jest.advanceTimersByTime(299);
  setQuery('Li');
  jest.advanceTimersByTime(299);
  expect(ask).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(ask.mock.calls).toEqual([['Li', 0]]);
  await answer(0, items(0, 2));
  expect(shown()).toEqual({ ids: [0, 1], isBusy: false, hasError: false });
});

test('pages follow each other without doubles or gaps, also after a failure', async () => {
  const { setQuery, fetchMore, refresh, ask, answer, shown } = start();
  setQuery('Li');
  jest.advanceTimersByTime(300);
  await answer(0, items(0, 25));
  fetchMore();
  fetchMore();
  await answer(1);
  expect(shown()).toMatchObject({ hasError: true });
  fetchMore();
  refresh();
  expect(shown()).toMatchObject({ isBusy: true, hasError: false });
  jest.advanceTimersByTime(300);
  // Meanwhile a stop has moved from the first page to the second.
  await answer(2, items(24, 49));
  fetchMore();
  await answer(3, []);
  fetchMore();
  expect(ask.mock.calls.map(([, offset]) => offset)).toEqual([0, 25, 25, 50]);
  expect(shown()).toEqual({ ids: items(0, 49).map((_, id) => id), isBusy: false, hasError: false });
});

test('whoever types on after a failure sees at once that the search goes on', async () => {
  const { setQuery, answer, shown } = start();
  setQuery('Li');
  jest.advanceTimersByTime(300);
  await answer(0);
  expect(shown()).toMatchObject({ isBusy: false, hasError: true });
  setQuery('Lin');
  expect(shown()).toMatchObject({ isBusy: true, hasError: false });
});

test('an overtaken request changes nothing, and an emptied field overtakes all', async () => {
  const { setQuery, answer, shown } = start();
  setQuery('Li');
  jest.advanceTimersByTime(300);
  setQuery('Lin');
  jest.advanceTimersByTime(300);
  await answer(0);
  expect(shown()).toEqual({ ids: [], isBusy: true, hasError: false });
  setQuery('');
  await answer(1, items(0, 1));
  expect(shown()).toEqual({ ids: [], isBusy: false, hasError: false });
});
