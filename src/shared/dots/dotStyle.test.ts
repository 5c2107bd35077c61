import { getDotStyle, isDotEmpty, scrollOffset } from './dotStyle';

/** The sizes of all dots: the current one in brackets, invisible ones as a point. */
const row = (curPage: number, maxPage: number) =>
  Array.from({ length: maxPage }, (_, idx) => {
    const place = { idx, curPage, maxPage };
    if (isDotEmpty(place)) return '.';
    const { size, opacity } = getDotStyle(place);
    return opacity === 1 ? `[${size}]` : size;
  }).join(' ');

it.each([
  [1, 3, '8 [8] 8'],
  [3, 4, '8 8 8 [8]'],
  [0, 10, '[8] 8 8 5 3 . . . . .'],
  [3, 10, '5 8 8 [8] 5 3 . . . .'],
  [6, 10, '3 3 3 5 8 8 [8] 5 3 3'],
])('shows page %i of %i as %s', (curPage, maxPage, dots) => {
  expect(row(curPage, maxPage)).toBe(dots);
});

it('moves the dots along from the third page on', () => {
  expect([0, 2, 3, 6].map(page => scrollOffset(page, 1))).toEqual([0, 0, 9, 36]);
});
