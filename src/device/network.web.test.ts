/* oxlint-disable typescript/consistent-type-imports -- the module is loaded with a page that can send */
const services = 'https://services.example/graphql';
let reachable: RegExp;
const mockSend = jest.fn(async (address: string) => {
  if (!reachable.test(address)) throw new TypeError('Failed to fetch');
  return {};
});

test('is offline when the app’s own address is silent, whatever the browser says, until it answers', async () => {
  jest.useFakeTimers();
  Object.assign(window, { fetch: mockSend });
  Object.assign(AbortSignal, { timeout: () => undefined });
  const { NetworkCheck }: typeof import('./network.web') = require('./network');
  const heard: boolean[] = [];
  NetworkCheck.addListener('onNetworkChange', ({ isConnected }) => heard.push(isConnected));
  const request = () => window.fetch(services).catch(() => undefined);

  reachable = /./;
  await request();
  expect(mockSend).toHaveBeenCalledTimes(1);

  // When a single service fails, the phone is still online.
  reachable = /^\/$/;
  await request();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(mockSend).toHaveBeenCalledTimes(3);
  expect(heard).toEqual([]);

  reachable = /^$/;
  await request();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(navigator.onLine).toBe(true);
  expect(heard).toEqual([false]);

  reachable = /./;
  await jest.advanceTimersByTimeAsync(5000);
  expect(heard).toEqual([false, true]);
  mockSend.mockClear();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(mockSend).not.toHaveBeenCalled();
});
