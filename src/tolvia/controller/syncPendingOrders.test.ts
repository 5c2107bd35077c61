import { formatISO, subDays, subMinutes } from 'date-fns';
import { MMKVStorage } from '@/device/storage';
import {
  addTransactionId,
  getLateOrders,
  getPendingOrders,
  preservingOrders,
  resumeInterruptedPayment,
} from '@/shop/usePendingOrders';
import { addTransaction } from '@/transactions/store';
import { syncPendingOrders } from './syncPendingOrders';

const mockLoad = jest.fn();
jest.mock('../sdk/TolviaSDK', () => ({
  loadProductOfSuccessfulOrderIntoWallet: (id: string) => mockLoad(id),
}));
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));

const KEY = 'tolvia-pending-order-ids';
const paid = (transactionId: string, timestamp: Date) => ({
  type: 'TolviaPendingOrder',
  transactionId,
  timestamp: formatISO(timestamp),
});
const ids = (orders: { transactionId: string }[]) => orders.map(({ transactionId }) => transactionId);
const isDown = async () => {
  throw new Error('The service is down');
};

beforeEach(() => {
  MMKVStorage.clearAll();
  mockLoad.mockReset();
});

test('an order waits for an hour, then its buyer hears of it, and it still comes', async () => {
  MMKVStorage.set(
    KEY,
    JSON.stringify([paid('new', subMinutes(new Date(), 59)), paid('old', subMinutes(new Date(), 61))]),
  );
  mockLoad.mockImplementation(isDown);
  await expect(syncPendingOrders()).rejects.toThrow('Error syncing loaded tariffs new');
  expect([ids(getPendingOrders()), ids(getLateOrders())]).toEqual([['new'], ['old']]);

  mockLoad.mockImplementation(async () => undefined);
  await syncPendingOrders();
  await syncPendingOrders();
  expect([getPendingOrders(), getLateOrders()]).toEqual([[], []]);
});

test('an order that nobody could fetch in its hour is fetched when the app opens again', async () => {
  MMKVStorage.set(KEY, JSON.stringify([paid('slept', subDays(new Date(), 1))]));
  await syncPendingOrders();
  expect(mockLoad).toHaveBeenCalledWith('slept');
  expect([getPendingOrders(), getLateOrders()]).toEqual([[], []]);
});

test('refreshes that overlap fetch an order once', async () => {
  addTransactionId('one', 2);
  await Promise.all([syncPendingOrders(), syncPendingOrders()]);
  expect(mockLoad).toHaveBeenCalledTimes(1);
});

test('neither an app that ended in the middle of a payment nor a reset forgets what was paid', () => {
  addTransaction({ kind: 'jointPurchase', thing: 'T', count: 3, orderId: 'cut' });
  preservingOrders(MMKVStorage.clearAll);
  resumeInterruptedPayment();
  resumeInterruptedPayment();
  expect(getPendingOrders()).toEqual([expect.objectContaining({ transactionId: 'cut', quantity: 3 })]);
});
