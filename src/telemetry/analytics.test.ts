import * as counting from '@/device/analyticsService';
import * as reporter from '@/device/crashReporter';
import { setDeviceId } from '@/store/deviceInfo';
import { setStore } from '@/store/storeRef';
import {
  captureException,
  getCachedEvents,
  intializeServices,
  logEvent,
  sendEvent,
  setUserId,
} from './analytics';
import { flattenObject } from './sinks/eventData';
import { cleanParams } from './sinks/firebaseAnalytics';

const mockPost = jest.fn<Promise<void>, [string, object]>().mockResolvedValue(undefined);
jest.mock('@/utils/postToCollector', () => ({
  postToCollector: (...given: [string, object]) => mockPost(...given),
}));
jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  ENABLE_ANALYTICS: true,
  ENABLE_APPCENTER: true,
  ENABLE_CRASHLYTICS: true,
}));

jest.mock('@/device/crashReporter', () => ({ start: jest.fn(), setTag: jest.fn(), capture: jest.fn() }));
jest.mock('@/device/analyticsService', () => ({
  start: jest.fn(async () => undefined),
  stop: jest.fn(async () => undefined),
  logEvent: jest.fn(async () => undefined),
  setUserId: jest.fn(async () => undefined),
}));

let mockConsent = false;
jest.mock('@/store/consents', () => ({
  isAnalyticsConsentGiven: () => mockConsent,
  isPushConsentGiven: () => mockConsent,
}));

beforeEach(() => {
  mockPost.mockClear();
  mockConsent = false;
  setStore({ getState: () => ({}), dispatch: jest.fn() } as never);
});

test('flattens what a caller tells, as texts', () => {
  expect(flattenObject({ a: { b: 1, c: [true, null] }, d: 'x', e: undefined, f: new Date(), g: {} })).toEqual(
    {
      'a-b': '1',
      'a-c-0': 'true',
      d: 'x',
      e: 'undefined',
    },
  );
});

test('an event is held with its context, in a fixed order, until the traveller agrees', async () => {
  setDeviceId('persistent-1');
  await logEvent('FIRST', { tab: 2, deviceId: 7 });
  setUserId('auth0|1');
  await logEvent('SECOND');
  const [first, second] = getCachedEvents();
  expect(mockPost).not.toHaveBeenCalled();
  expect(Object.keys(first!.data)).toEqual(['timestamp', 'deviceId', 'version', 'tab']);
  expect(first!.data).toMatchObject({ deviceId: '7', tab: '2' });
  expect(second!.data).toMatchObject({ deviceId: 'persistent-1', uuid: 'auth0|1' });

  mockConsent = true;
  await sendEvent(first!.tag, first!.data);
  expect(mockPost).toHaveBeenCalledWith('app-center', {
    call: 'trackEvent',
    name: 'FIRST',
    properties: first!.data,
  });
});

test('an event that cannot be told is dropped without a word', async () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  const held = getCachedEvents().length;
  await expect(logEvent('CIRCLE', circle)).resolves.toBeUndefined();
  expect(getCachedEvents()).toHaveLength(held);
});

test('the first 25 parameters of an event are kept', () => {
  const data = Object.fromEntries(Array.from({ length: 30 }, (_, index) => [`key${index}`, index]));
  expect(Object.keys(cleanParams(data))).toHaveLength(25);
  expect(Object.keys(cleanParams(data)).at(-1)).toBe('key24');
});

test('an error is reported whatever becomes of the report; a lost connection is none', async () => {
  const error = new Error('broken');
  await captureException(Object.assign(new Error('offline'), { code: 'no-internet' }));
  await captureException(error, { tags: { errorId: 'e' } });
  expect(jest.mocked(reporter.capture).mock.calls).toEqual([[error, { tags: { errorId: 'e' } }]]);

  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(reporter.capture).mockRejectedValueOnce(new Error('offline'));
  await expect(captureException(error)).resolves.toBeUndefined();
});

test('what counts events starts with the consent, and hears nothing once it is withdrawn', async () => {
  intializeServices();
  expect(counting.start).not.toHaveBeenCalled();
  mockConsent = true;
  intializeServices();
  expect(counting.start).toHaveBeenCalledTimes(1);
  expect(reporter.start).toHaveBeenCalledTimes(1);
  mockConsent = false;
  intializeServices();
  expect(counting.stop).toHaveBeenCalledTimes(2);
  expect(reporter.start).toHaveBeenCalledTimes(1);

  await Promise.resolve();
  jest.mocked(counting.setUserId).mockClear();
  setUserId('auth0|2');
  expect(counting.setUserId).not.toHaveBeenCalled();
  mockConsent = true;
  intializeServices();
  await Promise.resolve();
  expect(jest.mocked(counting.setUserId).mock.calls).toEqual([['auth0|2']]);
});
