import type { RealtimeStatus, RidePassage, RidesTimetableQuery } from '@/backend/graphqlOperations';
import { getHighlightedIndex } from './nextStop';
import { getInvalidVehicleReason, updateRideWithVehicleData } from './rideVehicleUtils';

const NOW = Date.parse('2027-01-05T08:00:00+01:00');
const inSeconds = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

/** "a b* c!": three calls; b is marked as the next one, c is cancelled. */
const rideAlong = (calls: string, departure = inSeconds(-600)): RidesTimetableQuery => ({
  ridesTimetableV2: {
    hasNoLiveTracking: false,
    isRideCancelled: false,
    passages: calls.split(' ').map(call => {
      const statuses: RealtimeStatus[] = [call.includes('!') ? 'CANCELLED' : 'REALTIME'];
      return {
        stop: { id: call[0]! },
        planned: { departure },
        realtime: { departure },
        realtimeStatuses: statuses,
        isHighlighted: call.includes('*'),
        visitNr: 1,
      } as RidePassage;
    }),
  },
});

test.each([
  ['the vehicle is further than the answer', 'a b* c d', 'c', '- - - d'],
  ['the vehicle is not as far as the answer expects', 'a b c* d', 'a', '- b c d'],
  ['the vehicle stands at the last stop', 'a b* c d', 'd', '- b c d'],
  ['the vehicle names a stop of another ride', 'a b c* d', 'x', '- - c d'],
  ['a cancelled stop follows', 'a* b c! d', 'b', '- - c! d'],
  ['nothing has been passed', 'a* b c', 'x', 'a b c'],
  ['a stop is called at twice, and the vehicle is near the end', 'a b c d* a e', 'a', '- - - - - e'],
  ['a stop is called at twice, and the vehicle is near the start', 'a b* c d a e', 'a', '- b c d a e'],
])('when %s', (_, calls, lastStopId, expected) => {
  const ride = rideAlong(calls);
  const before = structuredClone(ride);
  const { passages } = updateRideWithVehicleData(ride, { lastStopId }).ridesTimetableV2!;
  const marks = passages!.map(({ stop, realtime, realtimeStatuses }) =>
    realtime ? stop!.id + (realtimeStatuses!.includes('CANCELLED') ? '!' : '') : '-',
  );
  expect(marks.join(' ')).toBe(expected);
  const next = expected.split(' ').findIndex(mark => mark !== '-' && !mark.includes('!'));
  expect(getHighlightedIndex(passages!)).toBe(next);
  expect(passages!.filter(({ isHighlighted }) => isHighlighted)).toHaveLength(1);
  expect(ride).toEqual(before);
});

test('a beacon knows better than the stream', () => {
  const ride = rideAlong('1* 2 3 4');
  const { passages } = updateRideWithVehicleData(
    ride,
    { lastStopId: '1' },
    { visibleStop: 3 },
  ).ridesTimetableV2!;
  expect(getHighlightedIndex(passages!)).toBe(3);
});

const untracked = rideAlong('a b');
untracked.ridesTimetableV2!.passages!.forEach(passage => Object.assign(passage, { realtime: undefined }));

test.each([
  [undefined, 'it is on this ride', rideAlong('a b'), { tripId: 'ride' }],
  ['ride-not-started', 'it runs another ride', untracked, { tripId: 'other' }],
  ['no-realtime', 'the ride is not tracked', untracked, undefined],
  ['ride-not-started', 'it leaves in three minutes', rideAlong('a', inSeconds(180)), { tripId: 'ride' }],
  [undefined, 'it leaves in a minute', rideAlong('a', inSeconds(60)), { tripId: 'ride' }],
  ['old-timestamp', '', rideAlong('a'), { tripId: 'ride', timestamp: NOW - 91_000 }],
  ['old-timestamp', '', rideAlong('a'), { tripId: 'ride', timestamp: inSeconds(-91) }],
  [undefined, '', rideAlong('a'), { tripId: 'ride', timestamp: NOW - 89_000 }],
  [undefined, 'it tells no time', rideAlong('a', 'soon'), { tripId: 'ride', timestamp: 'now' }],
])('a report counts as %s when %s', (reason, _, ride, report) => {
  const data = report && { lt: 50, ln: 4, ...report };
  expect(getInvalidVehicleReason('ride', ride, data)).toBe(reason);
});
