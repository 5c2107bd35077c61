import { orderToSave } from './order';

test.each([
  ['the new order', ['c', 'a'], ['a', 'b', 'c'], ['a', 'b', 'c'], ['c', 'a']],
  ['nothing', [], ['a'], ['a'], []],
  ['what was added elsewhere, too', ['b', 'a'], ['a', 'b'], ['a', 'b', 'new'], ['b', 'a', 'new']],
  ['nothing that was removed elsewhere', ['b', 'a'], ['a', 'b'], ['a'], ['a']],
])('saves %s', (_, arranged, seen, newest, expected) => {
  expect(orderToSave({ arranged, seen, newest })).toEqual(expected);
});
