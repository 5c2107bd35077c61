import { ApolloError } from '@apollo/client/errors';
import { store } from '@/app/store';
import { PaymentError } from '@/adyen/errors';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { MMKVStorage } from '@/device/storage';
import { productsSelectors } from '../store';
import { purchase } from './purchase';

const mockOrder = jest.fn();
const mockPay = jest.fn();
const mockListed = jest.fn();
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({
    mutate: mockOrder,
    query: async () => ({ data: { boughtProducts: mockListed() } }),
  }),
}));
jest.mock('@/adyen/startPayment', () => ({
  startPayment: (...args: unknown[]) => mockPay(...args),
  getLastUsedPaymentMethod: () => 'scheme',
}));
const mockLog = jest.fn();
jest.mock('@/telemetry/analytics', () => ({
  ...jest.requireActual('@/telemetry/analytics'),
  logEvent: (name: string, properties: unknown) => mockLog(name, properties),
}));

const product: ProductInfo = { id: 'M60', price: 300 };
const cityTicket = { type: 'TolviaBuyableProductInfo' as const, id: 'T', articleCode: 'T1', price: 250 };
const jointly = { isTolviaPayment: true };
const lost = new PaymentError('Lost', '405');
const onAwaited = jest.fn();

const buy = (given: Partial<Parameters<typeof purchase>[0]> = {}) =>
  purchase({ product, number: 1, travellers: 1, onAwaited, ...given });
const purchases = () => productsSelectors.getPurchases(store.getState());
const pending = () => JSON.parse(MMKVStorage.getString('tolvia-pending-order-ids') ?? '[]');

beforeAll(() => jest.spyOn(console, 'error').mockImplementation());
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch({ type: 'LOG_OUT' });
  MMKVStorage.clearAll();
  mockListed.mockReset().mockReturnValue([]);
  mockPay.mockResolvedValue(undefined);
  mockOrder.mockResolvedValue({ data: { createOrder: { id: 'o', amount: 300, orderNeedsPayment: true } } });
});

test('a paid order is awaited and remembered, and a free one opens no sheet', async () => {
  await buy({ number: 2 });
  expect(mockPay).toHaveBeenCalledWith('o', 300, {}, undefined);
  mockOrder.mockResolvedValue({ data: { createOrder: { id: 'p', amount: 0, orderNeedsPayment: false } } });
  await buy();
  expect(mockPay).toHaveBeenCalledTimes(1);
  expect(onAwaited.mock.calls).toEqual([[2], [1]]);
  expect(purchases().map(({ amount }) => amount)).toEqual([2, 1]);
});

test('a joint ticket waits for its wallet, and without a transaction it is not even ordered', async () => {
  await expect(buy({ product: cityTicket, options: jointly })).rejects.toThrow(PaymentError);
  expect(mockOrder).not.toHaveBeenCalled();

  const createGaltiroOrder = { id: 'g', amount: 500, orderNeedsPayment: true, transactionId: 't' };
  mockOrder.mockResolvedValue({ data: { createGaltiroOrder } });
  await buy({ product: cityTicket, number: 2, options: jointly, transactionId: 't' });
  expect(mockPay).toHaveBeenCalledWith('g', 500, jointly, createGaltiroOrder);
  expect(pending()).toMatchObject([{ transactionId: 't' }]);
  expect([purchases(), onAwaited.mock.calls]).toEqual([[], []]);
});

test('after a lost answer new tickets tell that they are paid for, and none that they are not', async () => {
  jest.useFakeTimers();
  mockPay.mockRejectedValue(lost);
  mockListed
    .mockReturnValueOnce([])
    .mockReturnValueOnce([])
    .mockReturnValue([{ id: 'new', productInfo: product }]);
  const paid = buy().then(() => 'paid');
  await jest.advanceTimersByTimeAsync(12_000);
  expect(await paid).toBe('paid');
  // They stand in the list already.
  expect([onAwaited.mock.calls, purchases()]).toMatchObject([[], [{ amount: 1 }]]);

  const unpaid = buy().catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(12_000);
  expect(await unpaid).toBe(lost);

  mockListed.mockReturnValueOnce([]).mockImplementation(() => {
    throw new Error('offline');
  });
  const unknown = buy().catch((error: unknown) => error);
  await jest.advanceTimersByTimeAsync(12_000);
  expect(await unknown).toMatchObject({ message: expect.stringContaining('Check whether this payment') });
  jest.useRealTimers();
});

test.each([
  ['TOO_MUCH_TICKETS_TODAY', 'This purchase exceeds the daily limit of this ticket.'],
  ['ANYTHING', 'Something went wrong with the payment, which prevented us from completing your order.'],
])('an order refused with "%s" says so in words', async (code, message) => {
  mockOrder.mockRejectedValue(new ApolloError({ graphQLErrors: [{ message: '', extensions: { code } }] }));
  await expect(buy()).rejects.toMatchObject({ name: 'PaymentError', message });
  expect(mockLog).toHaveBeenCalledWith(
    'PAYMENT_FAIL',
    expect.objectContaining({ refusalReasonCode: '401', orderId: 'unknown' }),
  );
});
