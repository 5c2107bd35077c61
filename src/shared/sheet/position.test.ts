import { heightsOf, indexAt, nearestIndex } from './position';

test('snap points are points or a share of the room, and never higher than it', () => {
  expect(heightsOf([120, '70%', '98%', 2000], 800)).toEqual([120, 560, 784, 800]);
});

test.each([
  [0, -1],
  [50, -0.5],
  [100, 0],
  [250, 0.5],
  [400, 1],
  [800, 2],
  [900, 2],
])('a sheet %d points high stands at index %d', (height, index) => {
  expect(indexAt([100, 400, 800], height)).toBe(index);
});

test('with a screen reader all points are one', () => {
  expect(indexAt([784, 784, 784], 784)).toBe(2);
});

test.each([
  ['let go slowly', 260, 0, 1],
  ['let go slowly, lower', 240, 0, 0],
  ['flicked up', 240, 1000, 1],
  ['flicked down', 390, -1500, 0],
  ['thrown to the top', 150, 4000, 2],
])('%s it goes on to the nearest point', (_, height, speed, index) => {
  expect(nearestIndex([100, 400, 800], height, speed)).toBe(index);
});
