import { untilLoaded } from './lazyWithRetry';

jest.mock('@/utils/wait', () => ({ wait: async () => {} }));

test('a file that cannot be fetched comes with a later try', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const load = jest.fn(async () => 'board').mockRejectedValueOnce(new TypeError('Failed to fetch'));
  expect(await untilLoaded(load)).toBe('board');
});
