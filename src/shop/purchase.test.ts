import { ApolloError } from '@apollo/client/errors';
import { store } from '@/app/store';
import { PaymentCancelledError, PaymentError } from '@/adyen/errors';
import type { PaymentSending } from '@/adyen/startPayment';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { MMKVStorage } from '@/device/storage';
import { getTransactions } from '@/transactions/store';
import { buyTickets } from './parts/buyTickets';
import { productsSelectors } from './store';

const mockOrder = jest.fn();
const mockPay = jest.fn();
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({ mutate: mockOrder, query: async () => ({}), readQuery: () => null }),
}));
jest.mock('@/adyen/startPayment', () => ({
  startPayment: (payment: unknown) => mockPay(payment),
  getLastUsedPaymentMethod: () => 'scheme',
}));
const mockLog = jest.fn();
jest.mock('@/telemetry/analytics', () => ({
  ...jest.requireActual('@/telemetry/analytics'),
  logEvent: (name: string, properties: unknown) => mockLog(name, properties),
}));

const product: ProductInfo = { id: 'M60', price: 300 };
const lost = new PaymentError('Lost', '405');
const timeout = new ApolloError({ networkError: new Error('timeout') });

const buy = (given: Partial<Parameters<typeof buyTickets>[0]> = {}) =>
  buyTickets({ product, number: 1, travellers: 1, ...given });
const purchases = () => productsSelectors.getPurchases(store.getState());
/** Simulates the payment sheet and what happens in it. */
const paying = (act: (sending: PaymentSending) => void) =>
  mockPay.mockImplementation(async ({ sending }: { sending: PaymentSending }) => act(sending));

beforeAll(() => jest.spyOn(console, 'error').mockImplementation());
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch({ type: 'LOG_OUT' });
  MMKVStorage.clearAll();
  paying(({ begin }) => begin());
  mockOrder.mockResolvedValue({ data: { createOrder: { id: 'o', amount: 300, orderNeedsPayment: true } } });
});

test('a paid order is awaited and remembered, and a free one opens no sheet', async () => {
  await buy({ number: 2 });
  expect(mockPay).toHaveBeenCalledWith(expect.objectContaining({ orderId: 'o', amount: 300 }));
  mockOrder.mockResolvedValue({ data: { createOrder: { id: 'p', amount: 0, orderNeedsPayment: false } } });
  await buy({ product: { id: 'FREE', price: 0 } });
  expect(mockPay).toHaveBeenCalledTimes(1);
  expect(getTransactions()).toMatchObject([
    { thing: 'M60', count: 2, orderId: 'o', progress: 'confirmed' },
    { thing: 'FREE', count: 1, progress: 'confirmed' },
  ]);
  expect(purchases().map(({ amount }) => amount)).toEqual([2, 1]);
});

test('after a lost answer the tickets are awaited, and not yet called bought', async () => {
  paying(({ begin }) => {
    begin();
    throw lost;
  });
  await buy();
  expect([getTransactions().length, purchases()]).toEqual([1, []]);
});

test.each<[string, (sending: PaymentSending) => void, Error]>([
  ['refused', ({ begin, refuse }) => (begin(), refuse()), new PaymentError('No', '24')],
  ['never sent', () => {}, new PaymentCancelledError()],
])('a payment that was %s is not awaited', async (_, act, error) => {
  paying(sending => {
    act(sending);
    throw error;
  });
  await expect(buy()).rejects.toBe(error);
  expect(getTransactions()).toEqual([]);
});

test('an order whose answer is lost has cost nothing, unless its ticket is free', async () => {
  mockOrder.mockRejectedValue(timeout);
  await expect(buy()).rejects.toThrow(PaymentError);
  await buy({ product: { id: 'FREE', price: 0 } });
  expect(getTransactions()).toMatchObject([{ thing: 'FREE', progress: 'sent' }]);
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
