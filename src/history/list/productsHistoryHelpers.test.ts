import type { ProductHistoryItem, ProductHistoryYear, ProductInfo } from '@/backend/graphqlOperations';
import {
  applyFilter,
  getActiveFilterElements,
  getAllProductsInHistory,
  isFilterActive,
  withoutElement,
  type TicketHistoryFilter,
} from './productsHistoryHelpers';

const product = (id: string) => ({ id }) as ProductInfo;
const item = (id: string, purchaseTs: string, code = 'M60'): ProductHistoryItem =>
  ({ id, purchaseTs, productInfo: product(code) }) as ProductHistoryItem;

const history: ProductHistoryYear[] = [
  {
    year: 2027,
    months: [
      {
        month: 0,
        // 00:00 on 5 January and one second before, in the operator's time zone.
        products: [item('b', '2027-01-04T23:00:00Z'), item('a', '2027-01-04T22:59:59Z', 'M1D')],
      },
    ],
  },
  { year: 2026, months: [{ month: 6, products: [item('summer', '2026-07-10T21:59:59Z', 'ML')] }] },
];

const idsIn = (years: ProductHistoryYear[]) =>
  years.flatMap(({ months }) => months ?? []).flatMap(({ products }) => products?.map(({ id }) => id) ?? []);

test.each<[string, TicketHistoryFilter, string[]]>([
  ['nothing', {}, ['b', 'a', 'summer']],
  ['a first day', { fromDate: new Date('2027-01-05T12:00:00Z') }, ['b']],
  ['a last day', { toDate: new Date('2026-07-10T05:00:00Z') }, ['summer']],
  ['one day', { fromDate: new Date('2027-01-04'), toDate: new Date('2027-01-04') }, ['a']],
  ['an end before the start', { fromDate: new Date('2027-01-05'), toDate: new Date('2026-01-01') }, []],
  ['products', { products: [product('ML'), product('M1D')] }, ['a', 'summer']],
])('narrowed by %s', (_, filter, expected) => {
  const shown = applyFilter(history, filter);
  expect(idsIn(shown)).toEqual(expected);
  expect(shown.every(({ months }) => months?.length)).toBe(true);
});

test('names each product once, as it first comes', () => {
  expect(getAllProductsInHistory([...history, ...history]).map(({ id }) => id)).toEqual(['M60', 'M1D', 'ML']);
  expect(getAllProductsInHistory(undefined)).toEqual([]);
});

test('conditions are taken away one by one, until none is left', () => {
  let filter: TicketHistoryFilter = { toDate: new Date(), products: [product('ML'), product('M60')] };
  const types = () => getActiveFilterElements(filter).map(({ type }) => type);
  expect(types()).toEqual(['to', 'product', 'product']);
  filter = withoutElement(filter, getActiveFilterElements(filter)[1]!);
  expect(filter.products).toEqual([product('M60')]);
  filter = withoutElement(filter, getActiveFilterElements(filter)[1]!);
  expect(filter.products).toBeUndefined();
  filter = withoutElement(filter, getActiveFilterElements(filter)[0]!);
  expect(isFilterActive(filter)).toBe(false);
});
