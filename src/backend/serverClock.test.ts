import { fetchWithTime, lastAnsweredAt, serverNow } from './serverClock';

const evening = Date.parse('2027-01-05T20:00:00Z');
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** Gets an answer that the server gave in the evening, perhaps without a time. */
const readAt = async (moment: number, headers: HeadersInit = { date: new Date(evening).toUTCString() }) => {
  globalThis.fetch = async () => {
    jest.setSystemTime(moment);
    return new Response('', { headers });
  };
  await fetchWithTime('');
};

beforeEach(() => jest.useFakeTimers({ now: evening }));

test("an answer's time corrects the phone's clock, also after an answer without one", async () => {
  jest.setSystemTime(evening + 3 * HOUR);
  await readAt(evening + 3 * HOUR);
  await readAt(evening + 3 * HOUR, {});
  jest.advanceTimersByTime(MINUTE);
  expect(serverNow()).toBe(evening + MINUTE);
});

test('an answer that is only read the next day does not set the clock back', async () => {
  const morning = evening + 11 * HOUR;
  await readAt(evening);
  await readAt(morning);
  expect([serverNow(), lastAnsweredAt()]).toEqual([morning, evening]);
});
