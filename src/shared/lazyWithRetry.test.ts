import { onLoadingError, untilLoaded } from './lazyWithRetry';

const mockWait = jest.fn(async (_delay: number) => {});
jest.mock('@/utils/wait', () => ({ wait: (delay: number) => mockWait(delay) }));
jest.mock('@/device/network', () => ({ NetworkCheck: { getCurrentState: async () => mockIsConnected } }));
let mockIsConnected = true;

beforeEach(() => mockWait.mockClear());

test.each([
  ['comes with a later try', 1, true, 0],
  ['fails to come for long is spoken of', 5, true, 1],
  ['waits for a connection is not', 5, false, 0],
])('a file that %s', async (_, failures, isConnected, told) => {
  mockIsConnected = isConnected;
  jest.spyOn(console, 'warn').mockImplementation();
  const tell = jest.fn();
  onLoadingError(tell);
  const load = jest.fn(async () => 'board');
  for (let count = 0; count < failures; count += 1)
    load.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  expect(await untilLoaded(load)).toBe('board');
  expect(tell).toHaveBeenCalledTimes(told);
  expect(mockWait.mock.calls.slice(0, 3).flat()).toEqual([0, 2000, 2000].slice(0, failures));
});
