import type { RealtimeStatus, StopPassage } from '@/backend/graphqlOperations';
import { isPassage, keyOf, listItems, type Board } from './items';

const passage = (clock: string, realtime?: string, ...realtimeStatuses: RealtimeStatus[]) =>
  ({
    rideId: clock,
    planned: { departure: `2027-01-05T${clock}:00+01:00` },
    realtime: realtime ? { departure: `2027-01-05T${realtime}:00+01:00` } : undefined,
    realtimeStatuses,
  }) as unknown as StopPassage;

const left = passage('14:40', '14:41', 'DEPARTED');
const coming = [passage('14:58', '15:02'), passage('14:59'), passage('15:01')];
const stop = { isRemoved: false };
const board = { stop, isFetching: false, hasError: false, hasMore: false };

const read = (given: Partial<Board>) =>
  listItems({ ...board, ...given }).map(item => {
    if (isPassage(item)) return item.rideId;
    return item.type === 'SectionHeader' ? item.from : item.type;
  });

test.each<[string, Partial<Board>, (string | number)[]]>([
  [
    'the first hour has no header, and a late one goes by its real hour',
    { passages: coming },
    ['14:58', '15:01', 14, '14:59'],
  ],
  [
    'what has left comes first',
    { passages: [...coming.slice(1), left] },
    ['14:40', 'now', '14:59', 15, '15:01'],
  ],
  ['after the last one it says so', { passages: [left] }, ['14:40', 'now', 'EmptyList']],
  ['earlier ones can be asked for', { passages: [coming[1]!], hasMore: true }, ['LoadMore', '14:59']],
  [
    'placeholders stand for an answer on its way',
    { passages: coming, isFetching: true },
    ['LoadingSkeleton'],
  ],
  [
    'the departures of the pressed card come before them',
    { cardPassages: coming.slice(1), isFetching: true },
    ['now', '14:59', 15, '15:01', 'LoadingSkeleton'],
  ],
  [
    'an error hides what was known',
    { passages: coming, cardPassages: coming, hasError: true },
    ['EmptyList'],
  ],
  ['no departures', { passages: [] }, ['EmptyList']],
  ['a removed stop', { stop: { isRemoved: true }, isFetching: true }, ['StopRemoved']],
  [
    'a stop with a new number',
    { stop: { isRemoved: true, redirectId: '2' }, hasError: true },
    ['StopRedirected'],
  ],
])('%s', (_, given, items) => expect(read(given)).toEqual(items));

test('a ride that comes by twice has two rows', () => {
  const again = { ...passage('15:30'), rideId: '14:59' } as StopPassage;
  expect(keyOf(again)).not.toBe(keyOf(coming[1]!));
});
