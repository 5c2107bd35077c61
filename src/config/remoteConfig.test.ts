import type { subscribe } from '@/utils/pubSub';
import type * as RemoteConfig from './remoteConfig';

const mockStore = new Map<string, string | boolean>();
const mockEarlier = jest.fn<Promise<string | null>, [string]>();
const mockRemoved: string[] = [];
jest.mock('@/device/storage', () => ({
  MMKVStorage: {
    getString: (key: string) => mockStore.get(key),
    getBoolean: (key: string) => mockStore.get(key),
    set: (key: string, value: string | boolean) => void mockStore.set(key, value),
  },
  earlierStorage: {
    getItem: (key: string) => mockEarlier(key),
    removeItem: async (key: string) => void mockRemoved.push(key),
  },
}));

const KEY = '@remote-config-azure';
const answer = (body: string, type = 'application/json', status = 200) =>
  new Response(body, { status, headers: { 'Content-Type': type } });
const fetchMock = jest.fn<Promise<Response>, [string]>();

const load = () => {
  jest.resetModules();
  const published = jest.fn();
  const pubSub = require('@/utils/pubSub') as { subscribe: typeof subscribe };
  pubSub.subscribe('remote-config', (_, document) => published(document));
  return { ...(require('./remoteConfig') as typeof RemoteConfig), published };
};

beforeEach(() => {
  mockStore.clear();
  mockEarlier.mockReset().mockResolvedValue(null);
  fetchMock.mockReset();
  globalThis.fetch = fetchMock as typeof fetch;
  process.env.EXPO_PUBLIC_API_HOST = 'https://api.test';
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('a first start has the built-in document and announces nothing', async () => {
  const { getConfig, getConfigType, published, retrieveCachedConfig } = load();
  await retrieveCachedConfig();
  expect(getConfigType()).toBe('prd');
  expect(getConfig().lastSupportedVersion).toBe('4.12.0');
  expect(published).not.toHaveBeenCalled();
});

test('a chosen type and its document last over a restart', async () => {
  fetchMock.mockResolvedValue(answer('{"lastSupportedVersion":"9.0.0"}'));
  const first = load();
  const change = first.setConfigType('uat');
  // The check for a forced update reads at once: it must still get the old document.
  expect(first.getConfigType()).toBe('prd');
  await change;
  expect(fetchMock.mock.calls[0]![0]).toBe('https://api.test/mobile-app/uat.json');

  const second = load();
  await second.retrieveCachedConfig();
  expect(second.getConfigType()).toBe('uat');
  expect(second.published.mock.calls).toEqual([[{ lastSupportedVersion: '9.0.0' }]]);
});

test.each([
  ['a login page', () => Promise.resolve(answer('<html>', 'text/html'))],
  ['a character set behind the type', () => Promise.resolve(answer('{}', 'application/json; charset=utf-8'))],
  ['a list', () => Promise.resolve(answer('[]'))],
  ['a refusal', () => Promise.resolve(answer('{}', 'application/json', 404))],
  ['no connection', () => Promise.reject(new TypeError('Failed to fetch'))],
])('%s leaves the documents as they were; they are announced and saved all the same', async (_, respond) => {
  fetchMock.mockImplementation(respond);
  const { getConfig, published, refreshConfig } = load();
  await refreshConfig();
  expect(fetchMock).toHaveBeenCalledTimes(2);
  expect(getConfig().lastSupportedVersion).toBe('4.12.0');
  expect(published).toHaveBeenCalledTimes(1);
  expect(mockStore.has(KEY)).toBe(true);
});

test('a type that was never fetched becomes current offline, on the built-in document', async () => {
  fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  const { getConfig, getConfigType, setConfigType } = load();
  await setConfigType('dev');
  expect(getConfigType()).toBe('dev');
  expect(getConfig().lastSupportedVersion).toBe('4.12.0');
});

test.each(['{cut', '{"name":3}'])('a damaged record %j counts as none', async text => {
  mockStore.set(KEY, text);
  const { getConfigType, retrieveCachedConfig } = load();
  await retrieveCachedConfig();
  expect(getConfigType()).toBe('prd');
});

test('the record of an earlier version is moved once', async () => {
  mockEarlier.mockResolvedValue('{"name":"beta","cfgs":{}}');
  await load().retrieveCachedConfig();
  const { getConfigType, retrieveCachedConfig } = load();
  await retrieveCachedConfig();
  expect(getConfigType()).toBe('beta');
  expect(mockEarlier).toHaveBeenCalledTimes(1);
  expect(mockRemoved.at(-1)).toBe(KEY);
});

test.each<[RemoteConfig.RemoteConfig, string]>([
  [{ consentPermissionConfig: {} as any }, 'getConsentPermissionConfig'],
  [{ consentPermissionConfig: { locationConsentIds: 'all' } as any }, 'getConsentPermissionConfig'],
  [{ defaultConsents: [null] as any }, 'getDefaultConsents'],
  [{ auth0: { domain: 5 } as any }, 'getAuth0Config'],
  ...[0, -1, 1e12, Number.NaN, '45000' as any].map(
    interval => [{ realtimeStopUpdateIntervalV2: interval }, 'getRealtimeStopUpdateInterval'] as any,
  ),
])('the built-in value stands in for one that would break the app: %j', (document, name) => {
  const getters = load() as unknown as Record<string, (document?: object) => unknown>;
  expect(getters[name]!(document)).toBe(getters[name]!(undefined));
});

test('a getter gives its default for what is missing or null, and never merges', () => {
  const { getAdyenEnvironment, getBffEndpoints, getConfig, getEventHub, getRealtimeStopUpdateInterval } =
    load();
  expect(getRealtimeStopUpdateInterval(undefined)).toBe(45_000);
  expect(getRealtimeStopUpdateInterval({ realtimeStopUpdateIntervalV2: null })).toBe(45_000);
  expect(getBffEndpoints({ bffEndpoints: { D: 'https://d.test' } })).toEqual({ D: 'https://d.test' });
  expect(getAdyenEnvironment({ adyen: {} })).toBe('');
  expect([getEventHub(getConfig()).interval, getEventHub({}).interval]).toEqual([15, 60]);
});
