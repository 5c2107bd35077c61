import { act, render, screen } from '@testing-library/react-native';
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
let mockState = 'active';
jest.mock('@/device/useAppState', () => ({ useAppState: () => mockState }));
jest.mock('@/shared/useNetworkInfo', () => ({ useNetworkInfo: () => ({ isConnected: true }) }));
const mockAlert = jest.fn();
jest.mock('@/device/alert', () => ({ showAlert: () => mockAlert() }));

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const app = () => (
  <Provider store={store}>
    <TransactionsEffect />
  </Provider>
);

beforeEach(async () => {
  jest.useFakeTimers();
  MMKVStorage.clearAll();
  keychain.setAuth0Id('me');
  mockAsk.mockReset().mockResolvedValue(mockLists);
  addTransaction({ kind: 'purchase', thing: 'M60', before: [] });
  render(app());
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

test('an overdue ticket is looked for until it comes, but more and more rarely while the app stays open', async () => {
  const looksIn = async (minutes: number) => {
    mockAsk.mockClear();
    await pass(minutes * 60);
    return mockAsk.mock.calls.length;
  };
  expect(await looksIn(15)).toBe(30);
  expect(getTransactions()[0]!.progress).toBe('overdue');
  await pass(45 * 60);
  expect(await looksIn(10)).toBe(4);
  for (mockState of ['background', 'active']) screen.rerender(app());
  expect(await looksIn(1)).toBe(2);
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
