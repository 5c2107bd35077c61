import * as library from '@react-native-firebase/analytics';
import { TurboModuleRegistry } from 'react-native';
import { logEvent, start, stop } from './analyticsService';

jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  setAnalyticsCollectionEnabled: jest.fn(async () => undefined),
  logEvent: jest.fn(),
}));

test('counts nothing without its native part, nor once the consent is withdrawn', async () => {
  await start();
  await stop();
  await logEvent('TOO_EARLY', {});
  expect(library.setAnalyticsCollectionEnabled).not.toHaveBeenCalled();

  const nativePart = jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({});
  void start();
  await logEvent('START_UP', { tab: '2' });
  await stop();
  nativePart.mockRestore();
  expect(jest.mocked(library.logEvent).mock.calls).toEqual([['analytics', 'START_UP', { tab: '2' }]]);
  expect(jest.mocked(library.setAnalyticsCollectionEnabled).mock.calls).toEqual([
    ['analytics', true],
    ['analytics', false],
  ]);
});
