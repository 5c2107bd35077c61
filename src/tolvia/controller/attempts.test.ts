import { act, renderHook } from '@testing-library/react-native';
import { MMKVStorage } from '@/device/storage';
import { WALLET_ID_KEY } from '../sdk/walletIdKey';
import { useTolviaConnectAction } from './useTolviaConnectAction';
import { isInstalled, useTolviaInitializeAction } from './useTolviaInitializeAction';

const mockInitialize = jest.fn();
const mockConnect = jest.fn();
jest.mock('../sdk/TolviaSDK', () => ({
  ...jest.requireActual('../sdk/TolviaSDK'),
  initialize: () => mockInitialize(),
  createOrConnectUser: (walletId: string) => mockConnect(walletId),
}));

const service = (serviceId: number | string) => ({ serviceId });
const installed = { installCode: '10', serviceList: [service(201)], serviceInfo: service('201') };
/** In steps, since effects run after each one. */
const pass = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 500)
    await act(() => jest.advanceTimersByTimeAsync(500));
};

beforeEach(() => {
  jest.useFakeTimers();
  MMKVStorage.clearAll();
  mockInitialize.mockReset().mockResolvedValue({});
  mockConnect.mockReset().mockResolvedValue(null);
});
afterEach(() => jest.useRealTimers());

test.each([
  [installed, true],
  [{ ...installed, installCode: 0 }, true],
  [{ ...installed, installCode: 1 }, false],
  [{ ...installed, serviceInfo: service(202) }, false],
  [{ ...installed, serviceList: [] }, false],
  [{}, false],
])('%j counts as installed: %s', (result, isThere) => {
  expect(isInstalled(result)).toBe(isThere);
});

test('an installation is tried seven times, ten seconds after the attempt before has ended', async () => {
  mockInitialize.mockImplementation(() => new Promise(resolve => setTimeout(() => resolve({}), 4000)));
  renderHook(useTolviaInitializeAction);
  await pass(13_500);
  expect(mockInitialize).toHaveBeenCalledTimes(1);
  await pass(1500);
  expect(mockInitialize).toHaveBeenCalledTimes(2);
  await pass(200_000);
  expect(mockInitialize).toHaveBeenCalledTimes(7);
});

test('a wallet is opened as soon as it can be, and then never by itself again', async () => {
  const { result, rerender } = renderHook(
    ({ isReady, wallet }: { isReady: boolean; wallet?: string }) => useTolviaConnectAction(isReady, wallet),
    { initialProps: { isReady: false, wallet: 'mine' } as { isReady: boolean; wallet?: string } },
  );
  await pass(20_000);
  rerender({ isReady: true, wallet: undefined });
  await pass(20_000);
  expect(mockConnect).not.toHaveBeenCalled();

  rerender({ isReady: true, wallet: 'mine' });
  await pass(1);
  expect(mockConnect).toHaveBeenCalledTimes(1);
  mockConnect.mockImplementation(async walletId => walletId);
  await pass(10_500);
  expect(MMKVStorage.getString(WALLET_ID_KEY)).toBe('mine');

  rerender({ isReady: true, wallet: 'yours' });
  await pass(60_000);
  expect(mockConnect).toHaveBeenCalledTimes(2);
  await act(() => result.current.connect('yours'));
  expect(result.current.result.walletId).toBe('yours');
});
