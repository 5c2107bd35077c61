import { Platform } from 'react-native';
import { callZappel, openZappelApp } from './externalApps';

const mockOpened: string[] = [];
let mockIsInstalled = false;
jest.mock('@/telemetry/analytics', () => ({ logEvent: (name: string) => mockOpened.push(name) }));
jest.mock('@/device/links', () => ({
  canOpenURL: async () => mockIsInstalled,
  openURL: async (url: string) => {
    mockOpened.push(url);
    if (url.startsWith('tel:')) throw new Error('This phone cannot call');
  },
}));
jest.mock('@/device/packages', () => ({
  openPackage: (id: string) => {
    if (mockIsInstalled) mockOpened.push(id);
    return mockIsInstalled;
  },
}));

beforeEach(() => (mockOpened.length = 0));

test.each([
  ['ios', true, 'zappel://'],
  ['ios', false, 'https://apps.apple.com/be/app/zappel/id0000000000'],
  ['android', true, 'example.zappel.app'],
  ['android', false, 'https://play.google.com/store/apps/details?id=example.zappel.app'],
] as const)('on %s, installed: %s', async (os, isInstalled, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  mockIsInstalled = isInstalled;
  await openZappelApp();
  expect(mockOpened).toEqual(['PRESS_OPEN_ZAPPEL_APP', expected]);
});

test('a phone that cannot call stays as it is', async () => {
  await callZappel();
  expect(mockOpened).toEqual(['PRESS_CALL_ZAPPEL_NR', 'tel:080000000']);
});
