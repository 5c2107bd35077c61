import type { Purchase } from '@/shop/store';
import { mostBoughtProduct } from './mostBoughtProduct';

const bought = (id: string, amount?: number, travellers = 1) =>
  ({ product: { id }, amount, travellers }) as Purchase;

test.each([
  ['nothing', [], undefined],
  ['other tickets', [bought('PR1', 9)], undefined],
  ['a tie', [bought('ML', 2), bought('M60'), bought('M60', 1, 3)], bought('M60', 1, 3)],
  ['the most', [bought('ML', 5), bought('M60', 1), bought('ML', 1, 2)], bought('ML', 1, 2)],
])('%s among the purchases', (_, purchases, offered) => {
  expect(mostBoughtProduct(purchases)).toEqual(offered);
});
