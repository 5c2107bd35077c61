import type { Line } from '@/backend/graphqlOperations';
import { UNKNOWN_LINE_OBJECT } from '../sampleLines';
import { rowLabel } from './rowLabel';
import { splitAndSortLines } from './splitAndSortLines';

/** "12" is a line, "12*" a favorite, "Flex901" a zone of the flexible transport. */
const line = (text: string): Line => {
  const name = text.replace('*', '');
  const isFlex = name.startsWith('Flex');
  return {
    ...UNKNOWN_LINE_OBJECT,
    id: name,
    numberPublic: isFlex ? 'Flex' : name,
    number: parseInt(name.replace(/\D/g, ''), 10),
    isFlex,
    lineGroupId: text.endsWith('*') ? 'favorite' : name,
  };
};
const linesOf = (text: string) => text.split(' ').filter(Boolean).map(line);
const idsOf = (lines: Line[]) => lines.map(({ id }) => id).join(' ');
const split = (text: string, limit?: number, sortByNumber = false) =>
  splitAndSortLines(linesOf(text), { favoriteIds: new Set(['favorite']), sortByNumber, limit });

it.each([
  ['five fit', '1 2 3 4 5', 5, '1 2 3 4 5', ''],
  ['the sixth costs a place', '1 2 3 4 5 6', 5, '1 2 3 4', '5 6'],
  ['favorites first', '7 3* 5 1*', 5, '3 1 7 5', ''],
  ['favorites keep their place', '1 2 3 4 5* 6*', 4, '5 6 1', '2 3 4'],
  ['one badge for all zones, last', 'Flex901 1 Flex902 2 Flex903', 3, '1 2 Flex901', ''],
  ['a favorite zone wins and follows the favorites', '1 Flex901 2* Flex902*', 5, '2 Flex902 1', ''],
  ['one place alone goes to the flexible transport', '1 2 Flex901', 1, 'Flex901', '1 2'],
  ['both directions share a badge', '4 9 4', 5, '4 9', ''],
])('splits a row: %s', (_, lines, limit, summary, expanded) => {
  const { linesSummary, linesExpanded } = split(lines, limit);
  expect([idsOf(linesSummary), idsOf(linesExpanded)]).toEqual([summary, expanded]);
});

it('sorts by the leading number when asked to, names without one last', () => {
  expect(idsOf(split('N1 10 2 90* 30*', 9, true).linesSummary)).toBe('30 90 2 10 N1');
  expect(idsOf(split('N1 10 2 90* 30*', 9).linesSummary)).toBe('90 30 N1 10 2');
});

it.each([
  ['1', 5, undefined, 'Line 1'],
  ['1 2', 5, undefined, 'lines 1, 2'],
  ['1 2 3 4 5 6', 6, 5, 'lines 1, 2, 3, 4, 5 and 1 more line.'],
  ['1 2 3 4 5 6', 3, undefined, 'lines 1, 2 and 4 more lines.'],
  ['', 3, undefined, ''],
])('says the row "%s" when %s fit', (lines, limit, maxLines, label) => {
  expect(rowLabel(linesOf(lines), split(lines, limit), maxLines)).toBe(label);
});
