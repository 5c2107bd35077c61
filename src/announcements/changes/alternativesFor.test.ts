import type { LineChangeForStop } from '@/backend/graphqlOperations';
import { alternativesFor } from './alternativesFor';

const change = (line: object) => ({ line }) as LineChangeForStop;
const bus = change({ lineType: 'BUS' });
const flex = change({ lineType: 'BUS', isFlex: true });
const kelbo = change({ lineType: 'KELBOLIJN' });

test.each([
  ['no lines', [], [], false, false],
  ['loses a Kelbo line', [], [kelbo], true, false],
  ['gains a Kelbo line', [kelbo], [], false, false],
  ['gains a flex line for a bus', [flex], [bus], true, true],
  ['gains a bus', [bus], [], false, true],
])('a stop that %s', (_, addedLines, removedLines, leadsToBooking, leadsToPlanner) => {
  expect(alternativesFor({ addedLines, removedLines })).toEqual({ leadsToBooking, leadsToPlanner });
});
