import { boot } from './boot';

const mockSteps: string[] = [];
let mockFailing: string | undefined;
/** A simulated step: records its name at its end, and rejects if the test wants it. */
const mockStep = async (name: string, answer?: unknown) => {
  await Promise.resolve();
  if (name === mockFailing) throw new Error('broken');
  mockSteps.push(name);
  return answer;
};

jest.mock('@/config/remoteConfig', () => ({ retrieveCachedConfig: () => mockStep('configuration') }));
jest.mock('@/store/deviceInfo', () => ({ initDeviceClass: () => mockStep('device class') }));
jest.mock('@/backend/apollo', () => ({ initApollo: () => mockStep('client') }));
jest.mock('./firstScreen', () => ({
  askForFirstHome: () => undefined,
  askForFirstScreen: () => undefined,
}));
jest.mock('./syncTabs', () => ({ syncTabs: () => undefined }));
jest.mock('./runBootSetup', () => ({ runBootSetup: () => mockStep('device') }));
jest.mock('../update/checkForceUpdateRequired', () => ({
  checkForceUpdateRequired: () => mockStep('update', true),
}));
jest.mock('@/account/keychain', () => ({
  initialize: async () => {},
  getAuth0Id: () => 'ann',
  reset: async (reason: string) => void mockSteps.push(reason),
}));
jest.mock('@/device/network', () => ({ NetworkCheck: { initialize: () => mockStep('network') } }));
jest.mock('@/telemetry/analytics', () => ({
  logEvent: async (tag: string) => void mockSteps.push(tag),
  setUserId: (id: string) => mockSteps.push(id),
}));

const stored = { hasNotificationPermission: false, hasLocationPermission: false, isAppTourCompleted: true };
const start = async (given = stored) => {
  mockSteps.length = 0;
  await boot(given, () => mockSteps.push('update page'));
  return mockSteps;
};

const inOrder = [
  'configuration',
  'device class',
  'device',
  'client',
  'START_UP',
  'update',
  'update page',
  'ann',
  'network',
  'START_UP_FINISH',
];

test('the steps follow each other', async () => {
  expect(await start()).toEqual(inOrder);
});

test.each(['configuration', 'device class', 'client', 'device', 'network'])(
  'without %s the start goes on',
  async failing => {
    jest.spyOn(console, 'error').mockImplementation();
    mockFailing = failing;
    expect(await start()).toEqual(inOrder.filter(step => step !== failing));
    mockFailing = undefined;
  },
);

test('tokens that outlived an earlier installation are thrown away', async () => {
  expect(await start({ ...stored, isAppTourCompleted: false })).toContain('NEW_INSTALL_DETECTED');
});
