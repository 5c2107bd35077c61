import { Platform } from 'react-native';
import { getDeviceId } from '@/store/deviceInfo';
import { store } from '../store';
import { setupDeviceId } from './setupDeviceId';

let mockKeychain: string | null;
jest.mock('@/device/secureStore', () => ({
  secureStore: {
    getItem: async () => mockKeychain,
    setItem: async (_: string, value: string) => void (mockKeychain = value),
  },
}));
let mockPhoneId: string | undefined;
jest.mock('@/device/facts', () => ({
  ...jest.requireActual('@/device/facts'),
  getDeviceId: async () => mockPhoneId ?? Promise.reject(new Error('none')),
}));

const made = /^persistent-[0-9a-f-]{36}$/;

test.each([
  ['ios', 'persistent-1', null, 'persistent-1'],
  ['ios', undefined, 'persistent-2', 'persistent-2'],
  ['ios', undefined, null, made],
  ['ios', 'of an early version', null, made],
  ['android', undefined, 'persistent-2', 'persistent-phone'],
] as const)('on %s with %s stored and %s in the keychain', async (os, known, keychain, expected) => {
  Platform.OS = os;
  mockKeychain = keychain;
  mockPhoneId = 'phone';
  store.dispatch({ type: 'SET_DEVICE_ID', payload: known });
  const id = await setupDeviceId();
  expect(id).toMatch(expected);
  expect([store.getState().device.newDeviceId, getDeviceId()]).toEqual([id, id]);
  if (expected === made) expect(mockKeychain).toBe(id);
});

test('an Android phone without an id gets one', async () => {
  Platform.OS = 'android';
  mockPhoneId = undefined;
  store.dispatch({ type: 'SET_DEVICE_ID', payload: undefined });
  expect(await setupDeviceId()).toMatch(made);
});
