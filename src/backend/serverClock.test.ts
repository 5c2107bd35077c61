import { fetchWithTime, serverNow } from './serverClock';

test("an answer's time corrects the phone's clock, also after an answer without one", async () => {
  jest.useFakeTimers({ now: new Date('2027-01-05T17:00:00Z') });
  const fetched = jest.spyOn(globalThis, 'fetch');
  fetched.mockResolvedValueOnce(new Response('', { headers: { Date: 'Tue, 05 Jan 2027 14:00:00 GMT' } }));
  fetched.mockResolvedValueOnce(new Response(''));
  await fetchWithTime('');
  await fetchWithTime('');
  jest.advanceTimersByTime(60_000);
  expect(new Date(serverNow())).toEqual(new Date('2027-01-05T14:01:00Z'));
});
