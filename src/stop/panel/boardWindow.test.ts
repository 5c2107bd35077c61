import type { StopPassage } from '@/backend/graphqlOperations';
import { boardWindow } from './boardWindow';

const at = (clock: string) => new Date(`2027-01-05T${clock}:00+01:00`);
const passages = ['08:00', '08:05', '08:10', '08:15', '08:20', '08:25'].map(
  clock => ({ rideId: clock, planned: { departure: at(clock).toISOString() } }) as unknown as StopPassage,
);

test.each<[string, Date | undefined, number, string, boolean]>([
  ['now: everything', undefined, 0, '08:00', false],
  ['a chosen moment: from the first departure after it', at('08:20'), 0, '08:25', true],
  ['three earlier ones revealed', at('08:20'), 3, '08:10', true],
  ['all earlier ones revealed', at('08:20'), 6, '08:00', false],
  ['a moment after all of them: everything', at('09:00'), 0, '08:00', false],
])('%s', (_, chosen, revealed, first, hasMore) => {
  const board = boardWindow(passages, chosen, revealed);
  expect([board.passages[0]?.rideId, board.hasMore]).toEqual([first, hasMore]);
});
