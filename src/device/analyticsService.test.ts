import * as library from '@react-native-firebase/analytics';
import { TurboModuleRegistry } from 'react-native';
import { logEvent, start, stop } from './analyticsService';

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  setAnalyticsCollectionEnabled: jest.fn(async () => undefined),
  logEvent: jest.fn(),
}));

const switched = () => jest.mocked(library.setAnalyticsCollectionEnabled).mock.calls.splice(0);

test('counts nothing without its native part, nor once the consent is withdrawn', async () => {
  await start();
  await stop();
  await logEvent('TOO_EARLY', {});
  expect(switched()).toEqual([]);

  const nativePart = jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});
  // It may remember the consent of an earlier run.
  await stop();
  expect(switched()).toEqual([['analytics', false]]);

  void start();
  await logEvent('START_UP', { tab: '2' });
  await stop();
  nativePart.mockRestore();
  expect(jest.mocked(library.logEvent).mock.calls).toEqual([['analytics', 'START_UP', { tab: '2' }]]);
  expect(switched()).toEqual([
    ['analytics', true],
    ['analytics', false],
  ]);
});
