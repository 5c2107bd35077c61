import { haveArrived } from './recoverPurchase';

const ticket = (id: string, product = 'M60') => ({ id, productInfo: { id: product } });
const before = [ticket('old'), ticket('other', 'ML')];

test.each([
  ['the tickets that were paid for', [ticket('new')], 1, true],
  ['nothing new', [], 1, false],
  ['a ticket of another kind', [ticket('new', 'ML')], 1, false],
  ['one of two', [ticket('new')], 2, false],
])('a lost answer and a list with %s', (_, added, count, isPaid) => {
  expect(haveArrived(before, [...before, ...added], { productId: 'M60', count })).toBe(isPaid);
});
