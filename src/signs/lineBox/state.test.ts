import { lineStateOf } from './state';

const line = { isRemoved: true, isNew: true, isChanged: true };
const usual = { isCancelled: false, isFavorite: false, showState: true };

it.each([
  ['a cancelled favorite', line, { isCancelled: true, isFavorite: true }, 'notServed'],
  ['a favorite that is new', line, { isFavorite: true }, 'favorite'],
  ['a removed line', line, {}, 'removed'],
  ['a new line', { ...line, isRemoved: false }, {}, 'new'],
  ['a changed line', { isRemoved: false, isNew: false, isChanged: true }, {}, 'changed'],
  ['a new line where states do not show', line, { showState: false }, undefined],
])('signs %s', (_, facts, situation, state) => {
  expect(lineStateOf(facts, { ...usual, ...situation })).toBe(state);
});
