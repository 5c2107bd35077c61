import { holdStore } from '@/store/holder';
import { setDeviceId } from '@/store/deviceInfo';
import { captureException, getCachedEvents, logEvent, sendEvent, setUserId } from './analytics';
import { capture, isIgnored, start } from './crashReporter';
import { flattenObject } from './sinks/eventData';
import { cleanParams } from './sinks/firebaseAnalytics';

const mockCollect = jest.fn<Promise<void>, [string, object]>().mockResolvedValue(undefined);
jest.mock('./services/collect', () => ({ collect: (...given: [string, object]) => mockCollect(...given) }));
jest.mock('@/config/buildConfig', () => ({
  ...jest.requireActual('@/config/buildConfig'),
  ENABLE_ANALYTICS: true,
  ENABLE_APPCENTER: true,
  ENABLE_CRASHLYTICS: true,
}));

let mockConsent = false;
jest.mock('@/store/consents', () => ({
  isAnalyticsConsentGiven: () => mockConsent,
  isPushConsentGiven: () => mockConsent,
}));

beforeEach(() => {
  mockCollect.mockClear();
  mockConsent = false;
  holdStore({ getState: () => ({}), dispatch: jest.fn() } as never);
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
  expect(mockCollect).not.toHaveBeenCalled();
  expect(Object.keys(first!.data)).toEqual(['timestamp', 'deviceId', 'version', 'tab']);
  expect(first!.data).toMatchObject({ deviceId: '7', tab: '2' });
  expect(second!.data).toMatchObject({ deviceId: 'persistent-1', uuid: 'auth0|1' });

  mockConsent = true;
  await sendEvent(first!.tag, first!.data);
  expect(mockCollect).toHaveBeenCalledWith('app-center', {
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

test('no crash is reported without consent, and never more of an error than it says', async () => {
  const entries = ['Network Error', /timeout of \d+ms exceeded/, 'AuthenticatedOperationError'];
  start({
    dsn: 'local',
    release: '1',
    dist: 'beta',
    environment: 'beta',
    ignoreErrors: entries,
    mayReport: () => mockConsent,
  });
  const error = Object.assign(new Error('broken'), { request: 'secret' });
  await capture(error);
  expect(mockCollect).not.toHaveBeenCalled();

  mockConsent = true;
  await captureException(error, { tags: { errorId: 'e' } });
  await captureException(Object.assign(new Error('offline'), { code: 'no-internet' }));
  expect(mockCollect).toHaveBeenCalledTimes(1);
  const [name, report] = mockCollect.mock.calls[0]!;
  expect(name).toBe('crashes');
  expect(report).toMatchObject({ release: '1', error: { message: 'broken' }, tags: { errorId: 'e' } });
  expect(JSON.stringify(report)).not.toContain('secret');

  jest.spyOn(console, 'warn').mockImplementation();
  mockCollect.mockRejectedValueOnce(new Error('offline'));
  await expect(captureException(error)).resolves.toBeUndefined();

  const named = (type: string, message: string) => isIgnored({ name: type, message }, entries);
  expect(named('Error', 'Request: timeout of 5000ms exceeded')).toBe(true);
  expect(named('Error', 'timeout of ms exceeded')).toBe(false);
  expect(named('AuthenticatedOperationError', 'Not signed in')).toBe(true);
});
