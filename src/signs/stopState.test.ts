import { stopStateOf } from './stopState';

const stop = { isServed: true, isNew: true, isRemoved: true, isChanged: true };
const usual = { isFavorite: false, showState: true };

it.each([
  ['a favorite that is not served', { ...stop, isServed: false }, { isFavorite: true }, 'favorite'],
  ['a new stop that is not served', { ...stop, isServed: false }, { showState: false }, 'notServed'],
  ['a new stop that goes again', stop, {}, 'added'],
  ['a removed stop', { ...stop, isNew: false }, {}, 'removed'],
  ['a changed stop', { ...stop, isNew: false, isRemoved: false }, {}, 'changed'],
  ['a new stop where states do not show', stop, { showState: false }, 'usual'],
])('tells %s by its icon', (_, facts, situation, state) => {
  expect(stopStateOf(facts, { ...usual, ...situation })).toBe(state);
});
