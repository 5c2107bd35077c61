import { Platform } from 'react-native';
import { documentsDirectory } from '@/device/files';
import { MMKVStorage } from '@/device/storage';
import * as bridge from './TolviaSDK';
import { WALLET_ID_KEY } from './walletIdKey';

/** The partner's software, simulated by each test. */
const mockSdk: Record<string, jest.Mock> = {};
jest.mock('@/device/tolvia', () => ({
  Tolvia: new Proxy({}, { get: (_, name: string) => (mockSdk[name] ??= jest.fn(async () => '[]')) }),
}));
let mockFiles: string[] = [];
const mockRestart = jest.fn();
jest.mock('@/device/updates', () => ({ restart: () => mockRestart() }));
jest.mock('@/device/files', () => ({
  documentsDirectory: '/documents',
  listFiles: async () => mockFiles,
  deleteFile: async (path: string) => {
    if (path.includes('stuck')) throw new Error('It is in use');
    mockFiles = mockFiles.filter(file => file !== path);
  },
}));

const answer = (name: string, action: (...given: unknown[]) => unknown) =>
  (mockSdk[name] = jest.fn(async (...given) => action(...given)));
const fail =
  (message: string, code = 'tvc-error') =>
  () => {
    throw Object.assign(new Error(message), { code });
  };
const appleError = (kind: number) => `The operation failed (TVCIOSLibrary.ErrorKindEnum error ${kind}.)`;

beforeEach(() => {
  for (const name of Object.keys(mockSdk)) delete mockSdk[name];
});

test('a list without tickets is asked for once more, one with tickets never again', async () => {
  const article = { articleId: 1, articleCode: 'A' };
  const ask = answer('getTariffList', () => JSON.stringify({ tariffList: [] }));
  expect(await bridge.getBuyableTolviaProducts()).toEqual([]);
  expect(ask).toHaveBeenCalledTimes(2);
  const full = answer('getTariffList', () =>
    JSON.stringify({ tariffList: [{ tariffId: 1, articles: [article] }] }),
  );
  await bridge.getBuyableTolviaProducts();
  expect(await bridge.getBuyableTolviaProducts()).toHaveLength(1);
  expect(full).toHaveBeenCalledTimes(1);
});

test.each([
  ['1'.repeat(18), undefined, undefined, null],
  ['a'.repeat(19), undefined, undefined, null],
  ['1'.repeat(19), true, undefined, '1'.repeat(19)],
  ['1'.repeat(19), false, true, '1'.repeat(19)],
  ['1'.repeat(19), false, false, null],
])('wallet %s, known: %s, new: %s', async (walletId, isKnown, canCreate, opened) => {
  const connect = answer('connectRemoteUser', isKnown ? () => undefined : fail('unknown'));
  answer('createRemoteUser', canCreate ? () => undefined : fail('refused'));
  expect(await bridge.createOrConnectUser(walletId)).toBe(opened);
  expect(connect).toHaveBeenCalledTimes(isKnown === undefined ? 0 : 1);
});

test('each company is told what it asks for, and no more', async () => {
  const validate = answer('createValidation', () => undefined);
  const names = { encryptionKey: 'key', firstName: 'F', lastName: 'L', pem: 'pem' };
  for (const type of ['QUVA', 'ZERL', 'RV', 'WOV'] as const)
    await bridge.activateTolviaBoughtTicket({ type, tariffId: 7, contractSerialNumber: 'C', ...names });
  expect(validate.mock.calls).toEqual([
    [7, 1, 'C', 2, '', '', '', ''],
    [7, 1, 'C', 1, 'key', 'F', 'L', 'pem'],
    [7, 1, 'C', 3, 'key', 'F', 'L', 'pem'],
    [7, 1, 'C', 4, '', '', '', ''],
  ]);
});

test('an empty wallet is no failure, everything else is', async () => {
  answer('getInUseTariffList', fail(appleError(23)));
  expect(await bridge.getActiveTickets()).toEqual([]);
  answer('getInUseTariffList', fail(appleError(14)));
  await expect(bridge.getActiveTickets()).rejects.toThrow();
});

test.each([
  ['android', 'Refused (errorCode=21)', true],
  ['android', 'Refused (errorCode=210)', false],
  ['android', appleError(14), false],
  ['ios', appleError(14), true],
  ['ios', 'Refused (errorCode=21)', false],
] as const)('on %s "%s" means the wrong zone: %s', (os, message, isZone) => {
  jest.replaceProperty(Platform, 'OS', os);
  expect(bridge.isZoneError(Object.assign(new Error(message), { code: 'tvc-error' }))).toBe(isZone);
});

test.each([
  ['Unknown wallet (errorCode=3)', true],
  ['Unknown order (errorCode=37)', false],
  ['The service answered 500', false],
  ['Failed to fetch', false],
  [undefined, false],
])('"%s" means that there is no such wallet: %s', (message, isUnknown) => {
  expect(bridge.isUnknownWallet(message)).toBe(isUnknown);
});

test('a reset deletes what it can, forgets the wallet and keeps what was paid for', async () => {
  const at = (name: string) => `${documentsDirectory}/${name}`;
  mockFiles = ['TVC-stuck', 'TVC-user', 'default.realm', 'tickets.pdf'].map(at);
  MMKVStorage.set(WALLET_ID_KEY, 'wallet');
  MMKVStorage.set('tolvia-pending-order-ids', '[1]');
  await bridge.resetTolviaSdk();
  expect(mockFiles).toEqual(['TVC-stuck', 'tickets.pdf'].map(at));
  expect(MMKVStorage.getString(WALLET_ID_KEY)).toBeUndefined();
  expect(MMKVStorage.getString('tolvia-pending-order-ids')).toBe('[1]');
  expect(mockRestart).toHaveBeenCalled();
});

test('developers read only what went wrong', () => {
  const none = { install: undefined, connect: null, buyables: '', boughts: undefined, actives: undefined };
  expect(bridge.getErrorMessage(none)).toBeUndefined();
  const text = bridge.getErrorMessage({ ...none, connect: new Error('no wallet'), actives: 'no list' });
  expect(JSON.parse(text!)).toEqual({ errors: { connect: 'no wallet', actives: 'no list' } });
});
