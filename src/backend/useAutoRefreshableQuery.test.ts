import { act, renderHook } from '@testing-library/react-native';
import type { DocumentNode } from 'graphql';
import { StopTimetableDocument } from './graphqlOperations';
import { useAutoRefreshableQuery } from './useAutoRefreshableQuery';

interface Fetch {
  reason?: string;
  answer: (data: string) => Promise<void>;
  fail: () => Promise<void>;
}
let fetches: Fetch[];
let mockAppState = 'active';

const mockQuery = ({ variables }: any) =>
  new Promise((resolve, reject) => {
    fetches.push({
      reason: variables.input.fetchReason,
      answer: data => act(async () => resolve({ data })),
      fail: () => act(async () => reject(new Error('No'))),
    });
  });
jest.mock('./apollo', () => ({ getApolloClient: () => ({ query: mockQuery }) }));
jest.mock('@/device/appState', () => ({
  getAppState: () => mockAppState,
  addAppStateListener: () => () => {},
}));

const INTERVAL = 45_000;
const passTime = () => act(() => jest.advanceTimersByTimeAsync(INTERVAL));
const start = (options = {}) =>
  renderHook(() =>
    useAutoRefreshableQuery(StopTimetableDocument as DocumentNode, {
      updateInterval: INTERVAL,
      refetchReason: 'INTERVAL',
      ...options,
    }),
  ).result;
const first = { input: { id: '1', fetchReason: 'INITIAL' } };

beforeEach(() => {
  jest.useFakeTimers();
  fetches = [];
  mockAppState = 'active';
});
afterEach(() => jest.useRealTimers());

test('the next fetch starts one interval after an answer, with a reason of its own', async () => {
  const hook = start();
  act(() => void hook.current.refresh(first));
  await passTime();
  expect(fetches).toHaveLength(1);
  await fetches[0]!.answer('one');
  expect(hook.current).toMatchObject({ loading: false, data: 'one', date: expect.any(Date) });
  await passTime();
  expect(fetches.map(({ reason }) => reason)).toEqual(['INITIAL', 'INTERVAL']);

  mockAppState = 'background';
  await fetches[1]!.answer('two');
  await passTime();
  expect(fetches).toHaveLength(2);
});

test('an answer that was overtaken changes nothing and schedules nothing', async () => {
  const hook = start();
  act(() => void hook.current.refresh(first));
  act(() => void hook.current.refresh({ input: { id: '2' } }));
  await fetches[1]!.answer('second');
  await fetches[0]!.answer('first');
  expect(hook.current.data).toBe('second');
  await passTime();
  expect(fetches.map(({ reason }) => reason)).toEqual(['INITIAL', undefined, undefined]);

  act(() => hook.current.stopAutoRefresh());
  await fetches[2]!.answer('late');
  await passTime();
  expect([hook.current.data, fetches.length]).toEqual(['second', 3]);
});

test('after a failure the data stays, and the next fetch comes by itself', async () => {
  const hook = start();
  act(() => void hook.current.refresh(first));
  await fetches[0]!.answer('one');
  await passTime();
  await fetches[1]!.fail();
  expect(hook.current).toMatchObject({ loading: false, data: 'one', error: new Error('No') });
  await passTime();
  expect(hook.current.error).toBeDefined();
  await fetches[2]!.answer('two');
  expect(hook.current).toMatchObject({ data: 'two', error: undefined });
});

test('a skipped first fetch comes one interval later', async () => {
  const hook = start();
  await act(() => hook.current.refresh(first, { skipFirst: true }));
  expect([hook.current.loading, fetches.length]).toEqual([false, 0]);
  await passTime();
  expect(fetches).toHaveLength(1);
});
