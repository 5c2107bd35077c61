import { splitFragments } from './highlightFragments';

/** Bold fragments in stars, highlighted ones in brackets. */
const draw = (text: string, marks: Parameters<typeof splitFragments>[1]) =>
  splitFragments(text, marks)
    .map(({ text: piece, isBold, isHighlighted }) => {
      const bold = isBold ? `*${piece}*` : piece;
      return isHighlighted ? `[${bold}]` : bold;
    })
    .join('');

test.each([
  ['whatever the letter case', 'East-Saint-Peter', { highlight: 'saint' }, 'East-[Saint]-Peter'],
  ['never overlapping', 'aaa', { highlight: 'aa' }, '[aa]a'],
  ['longer than the text', 'ab', { highlight: 'abc' }, 'ab'],
  ['nothing wanted', 'ab', { highlight: '' }, 'ab'],
  ['every occurrence', 'Market, Market 1', { bold: 'Market' }, '*Market*, *Market* 1'],
  [
    'only the first',
    'Market, Market 1',
    { bold: 'Market', onlyFirstFragmentInBold: true },
    '*Market*, Market 1',
  ],
  ['both marks at once', 'Market', { bold: 'Mark', highlight: 'ket' }, '*Mar*[*k*][et]'],
])('%s', (_, text, marks, expected) => {
  expect(draw(text, marks)).toBe(expected);
});
