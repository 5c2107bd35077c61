import { subDays, subMinutes } from 'date-fns';
import * as keychain from '@/account/keychain';
import { MMKVStorage } from '@/device/storage';
import { addTransaction, changeTransaction, getTransactions, type Transaction } from '@/transactions/store';
import { preservingEarlierOrders, takeOverEarlierOrders } from '../earlierOrders';
import { getOrders, seeDeliveredOrders } from './orders';
import { syncPendingOrders } from './syncPendingOrders';

const mockLoad = jest.fn();
jest.mock('../sdk/TolviaSDK', () => ({
  loadProductOfSuccessfulOrderIntoWallet: (id: string) => mockLoad(id),
}));
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));

const order = (orderId: string, changes: Partial<Transaction> = {}) => {
  const id = addTransaction({ kind: 'jointPurchase', thing: '2001', count: 1, orderId });
  changeTransaction(id, { progress: 'confirmed', ...changes });
};
const minutesAgo = (minutes: number) => subMinutes(new Date(), minutes).getTime();
const held = () => getOrders().map(({ orderId, progress }) => [orderId, progress]);
const isDown = async () => {
  throw new Error('The service is down');
};

beforeEach(() => {
  MMKVStorage.clearAll();
  mockLoad.mockReset();
  keychain.setAuth0Id('me');
});

test('a paid order waits for an hour, then its buyer hears of it, and it still comes', async () => {
  order('new', { at: minutesAgo(59) });
  order('old', { at: minutesAgo(61) });
  mockLoad.mockImplementation(isDown);
  await expect(syncPendingOrders()).rejects.toThrow('Error syncing loaded tariffs new');
  expect(held()).toEqual([
    ['new', 'confirmed'],
    ['old', 'overdue'],
  ]);

  mockLoad.mockImplementation(async () => undefined);
  await syncPendingOrders();
  await syncPendingOrders();
  expect(held()).toEqual([]);
});

test('an order that nobody could fetch in its hour is fetched when the app opens again', async () => {
  order('slept', { at: subDays(new Date(), 2).getTime() });
  await syncPendingOrders();
  expect(mockLoad).toHaveBeenCalledWith('slept');
  expect(held()).toEqual([]);
});

test('a payment without an answer is known sooner, and one that was given up goes without a word', async () => {
  order('lost', { progress: 'sent', at: minutesAgo(2) });
  order('closed', { progress: 'cancelled', at: minutesAgo(2) });
  mockLoad.mockImplementation(isDown);
  await syncPendingOrders();
  expect(getOrders()).toMatchObject([
    { orderId: 'lost', progress: 'overdue' },
    // The bank may have accepted it all the same.
    { orderId: 'closed', progress: 'overdue', isSeen: true },
  ]);
});

test('an unclear order that is delivered is remembered until its tickets were seen', async () => {
  order('lost', { progress: 'sent', count: 2 });
  order('answered', { isNoted: true });
  await syncPendingOrders();
  expect(getTransactions()).toMatchObject([{ orderId: 'lost', progress: 'arrived' }]);
  await syncPendingOrders();
  expect(mockLoad).toHaveBeenCalledTimes(2);
  seeDeliveredOrders();
  expect(getTransactions()).toEqual([]);
});

test('refreshes that overlap fetch an order once, and nobody fetches those of another account', async () => {
  order('theirs');
  keychain.setAuth0Id('somebody else');
  order('one');
  await Promise.all([syncPendingOrders(), syncPendingOrders()]);
  expect(mockLoad.mock.calls).toEqual([['one']]);
});

test('orders that earlier versions waited for survive a reset, and are waited for once', () => {
  const kept = (transactionId: string) =>
    JSON.stringify([{ type: 'TolviaPendingOrder', transactionId, timestamp: new Date().toISOString() }]);
  MMKVStorage.set('tolvia-pending-order-ids', kept('paid'));
  MMKVStorage.set('tolvia-late-order-ids', kept('late'));
  MMKVStorage.set('tolvia-order-being-paid', 'cut/3');
  preservingEarlierOrders(MMKVStorage.clearAll);
  takeOverEarlierOrders();
  takeOverEarlierOrders();
  expect(held()).toEqual([
    ['cut', 'sent'],
    ['paid', 'confirmed'],
    ['late', 'overdue'],
  ]);
  expect(getOrders()[0]).toMatchObject({ count: 3 });
});
