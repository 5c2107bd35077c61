import { appVersion } from '@/config/appVersion';
import { checkForceUpdateRequired } from './checkForceUpdateRequired';

let mockLastSupported: string | undefined;
jest.mock('@/config/remoteConfig', () => ({
  getConfig: () => ({ lastSupportedVersion: mockLastSupported }),
  getConfigType: () => 'prd',
  // The fetched configuration is used at the next start.
  setConfigType: async () => {
    await Promise.resolve();
    mockLastSupported = '99.0.0';
  },
}));

test.each([
  ['4.12.0', false],
  [undefined, false],
  [appVersion, true],
  ['100.0.0', true],
])('with %s as the last supported version', async (version, isForced) => {
  mockLastSupported = version;
  expect(await checkForceUpdateRequired()).toBe(isForced);
});
