import { createHmac } from 'node:crypto';
import { MMKVStorage } from '@/device/storage';
import type * as EventHub from './eventHubAnalytics';

jest.mock('@/store/consents', () => ({ isAnalyticsConsentGiven: () => true }));
jest.mock('@/store/storeRef', () => ({ getState: () => ({}) }));
jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  ENABLE_ANALYTICS: true,
  EVENT_HUB_DOMAIN: 'hub.test',
}));
const hub = {
  servicebusNamespace: 'ravelo',
  eventhubPath: 'apptracking',
  shareAccessName: 'sender',
  shareAccessKey: 'a2V5',
  interval: 60,
};
jest.mock('@/config/remoteConfig', () => ({ getConfig: () => ({}), getEventHub: () => hub }));

const fetchMock = jest.fn<Promise<Response>, [string, RequestInit]>();
const sent = () =>
  fetchMock.mock.calls.map(([, { body }]) =>
    (JSON.parse(body as string) as { body: string }[]).map(
      event => (JSON.parse(event.body) as { tag: string }).tag,
    ),
  );
const { captureEvent } = jest.requireActual<typeof EventHub>('./eventHubAnalytics');

const noon = Date.parse('2027-01-01T12:00:00Z');
const record = async (second: number, tag: string) => {
  jest.setSystemTime(noon + second * 1000);
  await captureEvent(tag, { timestamp: new Date().toISOString() });
};

beforeEach(() => {
  MMKVStorage.clearAll();
  fetchMock.mockReset().mockImplementation(async () => new Response('', { status: 201 }));
  globalThis.fetch = fetchMock as typeof fetch;
  jest.useFakeTimers({ doNotFake: ['setTimeout', 'clearTimeout', 'nextTick', 'setImmediate'] });
});
afterEach(() => jest.useRealTimers());

test('sends what is kept, signed, once the oldest event is old enough', async () => {
  await record(0, 'a');
  await record(30, 'b');
  await record(59, 'c');
  expect(fetchMock).not.toHaveBeenCalled();
  await record(61, 'd');
  expect(sent()).toEqual([['a', 'b', 'c', 'd']]);
  expect(MMKVStorage.getString('@events_buffer')).toBe('[]');

  const [address, { headers }] = fetchMock.mock.calls[0]!;
  expect(address).toBe('https://ravelo.hub.test/apptracking/messages?timeout=60&api-version=2014-01');
  const resource = encodeURIComponent('https://ravelo.hub.test/apptracking');
  const expiry = noon / 1000 + 61 + 604_800;
  const signature = createHmac('sha256', 'a2V5').update(`${resource}\n${expiry}`).digest('base64');
  expect((headers as Record<string, string>).Authorization).toBe(
    `SharedAccessSignature sr=${resource}&sig=${encodeURIComponent(signature)}&se=${expiry}&skn=sender`,
  );
});

test('events of one moment are sent once each, and those that could not be sent go with the next', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await record(0, 'a');
  fetchMock.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  jest.setSystemTime(noon + 90_000);
  const now = { timestamp: new Date().toISOString() };
  await Promise.all([captureEvent('b', now), captureEvent('c', now)]);
  expect(sent()).toEqual([
    ['a', 'b'],
    ['a', 'b', 'c'],
  ]);
});

test('where the hub is never reached, what is kept does not grow for ever', async () => {
  const oldest = { timestamp: new Date(noon).toISOString(), tag: 'old' };
  MMKVStorage.set('@events_buffer', JSON.stringify(Array.from({ length: 1000 }, () => oldest)));
  fetchMock.mockRejectedValue(new TypeError('Failed to fetch'));
  await record(61, 'new');
  const kept = JSON.parse(String(MMKVStorage.getString('@events_buffer')));
  expect([kept.length, kept.at(-1).tag]).toEqual([1000, 'new']);
});
