import { isWrongWord } from './keyword';

test.each([
  ['DELET', false],
  ['delete', true],
  ['DELETE', false],
  ['DELETE ', true],
])('"%s" is wrong for DELETE: %s', (typed, isWrong) => expect(isWrongWord(typed, 'DELETE')).toBe(isWrong));
