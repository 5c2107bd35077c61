import { amountOf, widgetState } from './favoriteWidgetConfig';

const error = 'GENERIC_ERROR';
test.each`
  result                        | keepsItems | body
  ${{ data: [1], error }}       | ${true}    | ${'cards'}
  ${{ data: [1], error }}       | ${false}   | ${'failed'}
  ${{ data: [], error }}        | ${true}    | ${'failed'}
  ${{ error: 'NOT_LOGGED_IN' }} | ${false}   | ${'notSignedIn'}
  ${{ data: null }}             | ${false}   | ${'empty'}
`('a widget shows $body for $result', ({ result, keepsItems, body }) => {
  expect(widgetState(result, keepsItems)).toBe(body);
});

test('a widget shows 3 items unless told otherwise, and 9 stands for all', () => {
  expect([undefined, 8, 9].map(count => amountOf(count))).toEqual([3, 8, Infinity]);
});
