import { isCodeWord } from './isCodeWord';

test.each([
  ['lanternfog', 'lanternfog', true],
  ['LANTERNFOG', 'lanternfog', false],
  ['', '', false],
])('"%s" is the code word "%s": %s', (entered, word, opens) => expect(isCodeWord(entered, word)).toBe(opens));
