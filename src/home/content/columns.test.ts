import { divideIntoColumns } from './columns';

test.each([
  ['a short widget joins its neighbour', [4, 4, 3, 2, 2], 3, [[0], [1, 2], [3, 4]]],
  [
    'in two columns',
    [4, 4, 3, 2, 2],
    2,
    [
      [0, 1],
      [2, 3, 4],
    ],
  ],
  ['no column stays empty', [2, 2, 2, 2], 3, [[0, 1], [2], [3]]],
  ['fewer widgets than columns', [2, 2], 3, [[0], [1]]],
  ['one that is taller than all others', [1, 10, 1, 1], 3, [[0], [1], [2, 3]]],
  ['none', [], 3, [[]]],
])('%s', (_, sizes, count, columns) => {
  expect(divideIntoColumns(sizes, count)).toEqual(columns);
});
