import type { RidePassage } from '@/backend/graphqlOperations';
import { getRealtimeText, isCancelled, isDeparted, isRealtime } from '@/signs/departures';
import { extrapolateRide } from './extrapolateRide';

/** Expected every five minutes after an answer at 08:00; the vehicle's next stop is the second. */
const passages = [0, 5, 10, 15].map((minute, index) => {
  const departure = new Date(Date.UTC(2027, 0, 5, 8, minute)).toISOString();
  return {
    serverTime: '2027-01-05T08:00:00Z',
    planned: { departure },
    realtime: { departure },
    realtimeStatuses: index ? ['REALTIME'] : ['REALTIME', 'DEPARTED'],
    isHighlighted: index === 1,
  } as unknown as RidePassage;
});

it.each([
  ['with a new answer', 0, false, 'departed, in 5 min, in 10 min, in 15 min'],
  ['later', 12, false, 'departed, departed, departed, in 3 min'],
  ['after hours', 200, false, 'departed, departed, departed, departed'],
  ['later, when the vehicle reports its next stop', 12, true, 'departed, -, -, in 3 min'],
])('the times of a ride %s', (_, minutes, isNextStopReported, expected) => {
  const texts = extrapolateRide(passages, minutes, isNextStopReported).map(passage =>
    isRealtime(passage) ? getRealtimeText(passage) : '-',
  );
  expect(texts.join(', ')).toBe(expected);
});

it('a vehicle has not left the stop that it reports as its next one, even if the answer says so', () => {
  const statuses: RidePassage['realtimeStatuses'][] = [
    ['REALTIME', 'DEPARTED'],
    ['REALTIME', 'DEPARTED'],
    ['CANCELLED', 'DEPARTED'],
    ['REALTIME'],
  ];
  const answer = passages.map((passage, index) => ({ ...passage, realtimeStatuses: statuses[index]! }));
  const ride = extrapolateRide(answer, 0, true);
  expect(ride.map(isDeparted)).toEqual([true, false, true, false]);
  expect(ride.map(isCancelled)).toEqual([false, false, true, false]);
});
