import { createElement } from 'react';
import { isSame } from './memoised';

const press = () => () => undefined;
const early = new Date(0);

it.each([
  ['equal data', { a: [1, { b: 'x' }] }, { a: [1, { b: 'x' }] }, true],
  ['another value deep inside', { a: [1, { b: 'x' }] }, { a: [1, { b: 'y' }] }, false],
  ['a missing name', { a: undefined }, { b: undefined }, false],
  ['functions of the same text', { onPress: press() }, { onPress: press() }, false],
  ['one function', { onPress: press }, { onPress: press }, true],
  ['equal elements', createElement('a'), createElement('a'), false],
  ['dates', early, new Date(0), true],
  ['other dates', early, new Date(1), false],
  ['objects with a life of their own', new Set([1]), new Set([1]), false],
  ['a list and a record', [], {}, false],
  ['not a number', { score: NaN }, { score: NaN }, true],
])('%s', (_, one, other, same) => expect(isSame(one, other)).toBe(same));
