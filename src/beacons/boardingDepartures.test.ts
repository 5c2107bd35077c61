import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { filterStopDeparturesForDigitalTravel } from './boardingDepartures';

const MINUTE = 60_000;
const now = Date.parse('2027-01-05T08:00:00Z');

test('at a stop the head of the board can be boarded, two minutes ahead, and nothing moves up', () => {
  const departure = (rideId: string, minutes: number, status?: 'CANCELLED' | 'DEPARTED' | 'NOT_SERVED') => ({
    rideId,
    line: UNKNOWN_LINE_OBJECT,
    isLastStop: false,
    planned: { departure: new Date(now + minutes * MINUTE).toISOString() },
    realtimeStatuses: status ? [status] : [],
  });
  const board = [
    departure('gone', -3, 'DEPARTED'),
    departure('cancelled', 0, 'CANCELLED'),
    departure('skipping', 0, 'NOT_SERVED'),
    { ...departure('ends here', 0), isLastStop: true },
    { ...departure('early', 9), realtime: { departure: new Date(now + MINUTE).toISOString() } },
    departure('in two minutes', 2),
    ...[1, 1, 1, 1].map(minutes => departure('here', minutes)),
    departure('eleventh', 1),
  ];
  const left = filterStopDeparturesForDigitalTravel(board, now);
  expect(left?.map(({ rideId }) => rideId)).toEqual(['early', 'here', 'here', 'here', 'here']);
  expect(filterStopDeparturesForDigitalTravel(undefined, now)).toBeUndefined();
});
