import { getRowVisibility } from './rowVisibility';

test.each([
  ['UP', 1, 90],
  ['VISIBLE', 1, 70],
  ['VISIBLE', 3, 20],
  ['DOWN', 4, 20],
  ['VISIBLE', -1, 90],
])('%s: row %d in a list that was scrolled by %d points', (position, index, offset) => {
  expect(getRowVisibility([40, 40, 40, 40, 40], index, { offset, height: 120 })).toBe(position);
});
