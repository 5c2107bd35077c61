import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import * as keychain from '@/account/keychain';
import { payAlone } from '@/adyen/payAlone';
import { store } from '@/app/store';
import { MMKVStorage } from '@/device/storage';
import { addTransaction, getTransactions, removeTransaction } from '@/transactions/store';
import { TransactionsEffect } from './TransactionsEffect';

const mockAsk = jest.fn();
const mockLists = { bought: [{ id: 'ten', ridesLeft: 3 }], active: [] };
jest.mock('@/transactions/ticketLists', () => ({
  askForLists: () => mockAsk(),
  heldLists: () => mockLists,
}));
jest.mock('@/backend/graphqlOperations', () => ({
  ...jest.requireActual('@/backend/graphqlOperations'),
  useBoughtProductsQuery: () => ({}),
  useActiveProductsQuery: () => ({}),
}));
jest.mock('@/device/useAppState', () => ({ useAppState: () => 'active' }));
jest.mock('@/shared/useNetworkInfo', () => ({ useNetworkInfo: () => ({ isConnected: true }) }));
const mockAlert = jest.fn();
jest.mock('@/device/alert', () => ({ showAlert: () => mockAlert() }));

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(async () => {
  jest.useFakeTimers();
  MMKVStorage.clearAll();
  keychain.setAuth0Id('me');
  mockAsk.mockReset().mockResolvedValue(mockLists);
  addTransaction({ kind: 'purchase', thing: 'M60', before: [] });
  render(
    <Provider store={store}>
      <TransactionsEffect />
    </Provider>,
  );
  await pass(1);
});
afterEach(() => jest.useRealTimers());

test('in a tunnel nobody is asked to check a payment, but told that a ride may not have begun', async () => {
  const progress = () => getTransactions().map(one => one.progress);
  mockAsk.mockRejectedValue(new Error('offline'));
  addTransaction({ kind: 'activation', thing: 'ten', before: [], ridesLeft: 3 });
  await pass(300);
  expect([mockAlert.mock.calls.length, progress()]).toEqual([1, ['sent', 'overdue']]);
  mockAsk.mockResolvedValue(mockLists);
  await pass(30);
  expect([mockAlert.mock.calls.length, progress()]).toEqual([2, ['overdue', 'overdue']]);
});

test('a ticket that another page has seen first is fetched here, too, and then nothing more', async () => {
  mockAsk.mockClear();
  act(() => removeTransaction(getTransactions()[0]!.id));
  await pass(60);
  expect(mockAsk).toHaveBeenCalledTimes(1);
});

test('an overdue ticket is looked for a while longer', async () => {
  await pass(90);
  expect(getTransactions()[0]!.progress).toBe('overdue');
  mockAsk.mockClear();
  await pass(60);
  expect(mockAsk).toHaveBeenCalledTimes(2);
  await pass(15 * 60);
  mockAsk.mockClear();
  await pass(60);
  expect(mockAsk).not.toHaveBeenCalled();
});

test('nobody is asked to check an earlier purchase while paying for the next one', async () => {
  mockAlert.mockClear();
  let close = () => {};
  void payAlone(() => new Promise<void>(resolve => (close = resolve)));
  await pass(90);
  expect(mockAlert).not.toHaveBeenCalled();
  close();
  await pass(30);
  expect(mockAlert).toHaveBeenCalledTimes(1);
});
