import { pendingCount } from './pendingCount';

const now = Date.parse('2027-01-01T10:00:00Z');
const at = (seconds: number) => new Date(now + seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test.each([
  ['none has come', 30, 3, 2],
  ['one has come', 30, 4, 1],
  ['more are there than awaited', 30, 6, 0],
  ['a minute is over', 61, 3, 0],
])('of two awaited tickets, when %s', (_, secondsAgo, listed, awaited) => {
  expect(pendingCount({ since: at(-secondsAgo), expected: 5 }, listed)).toBe(awaited);
});
