import type { ActiveProduct } from '@/backend/graphqlOperations';
import { splitActiveProducts } from './activeProducts';

const now = Date.parse('2027-01-01T10:00:00Z');
const at = (seconds: number) => new Date(now + seconds * 1000).toISOString();

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test('running tickets come newest first, a used one counts as such after its last moment, and removed ones are gone', () => {
  const ticket = (id: string, from: number, until: number): ActiveProduct => ({
    id,
    validFrom: at(from),
    validUntil: at(until),
  });
  const tickets = [
    ticket('early', -7200, 60),
    ticket('late', -60, 0),
    ticket('used', -3600, -1),
    ticket('put away', -60, 60),
    { id: 'endless', validFrom: at(-9000), validUntil: null },
  ];
  const { activeProducts, expiredProducts } = splitActiveProducts(tickets, ['put away']);
  expect(activeProducts.map(({ id }) => id)).toEqual(['late', 'early', 'endless']);
  expect(expiredProducts.map(({ id }) => id)).toEqual(['used']);
});
