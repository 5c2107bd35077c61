import type { DetourV2 } from '@/backend/graphqlOperations';
import { groupImpacts } from './sections';

const detourOf = (...lineIds: string[]) =>
  ({
    affectedLines: ['12', '38'].map(id => ({ id })),
    affectedStops: [{ id: 'mill' }],
    sections: lineIds.map(lineId => ({ lineId, canceledStopIds: ['gone', 'mill'] })),
  }) as unknown as DetourV2;

const yours = 'detour_screen_impact_on_your_line';
const others = 'detour_screen_impact_on_other_lines';

test.each<[string, string[], string | undefined, [string, ...string[]][]]>([
  ['a stop, one line', ['12'], undefined, [[yours, '12 open']]],
  ['a stop, two lines', ['12', '38'], undefined, [[yours, '12', '38']]],
  [
    'one of its lines',
    ['12', '38'],
    '38',
    [
      [yours, '38 open'],
      [others, '12'],
    ],
  ],
  ['its only line', ['38'], '38', [[yours, '38 open']]],
  ['another line', ['12', '38'], '4', [[others, '12', '38']]],
  ['a line that the answer leaves out', ['12', '99'], undefined, [[yours, '12']]],
])('seen from %s', (_, lineIds, lineId, expected) => {
  const groups = groupImpacts(detourOf(...lineIds), lineId);
  expect(
    groups.map(({ title, impacts }) => [
      title,
      ...impacts.map(({ line, isOpen }) => line.id + (isOpen ? ' open' : '')),
    ]),
  ).toEqual(expected);
  expect(groups[0]!.impacts[0]!.canceledStops).toEqual([{ id: 'mill' }]);
});
