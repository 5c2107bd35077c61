import { getAccessToken, initialize, isLoggedIn, setAccessToken } from './keychain';

const mockReport = jest.fn();
jest.mock('@/telemetry/analytics', () => ({
  captureException: async (error: Error, context: object) => mockReport(error.message, context),
}));
let mockRead: (name: string) => string | undefined;
jest.mock('@/device/secureStore', () => ({
  secureStore: { getItem: async (name: string) => mockRead(name), setItem: async () => {} },
}));

beforeEach(() => mockReport.mockClear());
// Silences the logged errors.
beforeAll(() => void jest.spyOn(console, 'error').mockImplementation());

test('a part of a login is kept as it was found, and each missing piece is reported without the others', async () => {
  mockRead = name => (name === 'accessToken' ? 'secret' : undefined);
  await initialize();
  expect(isLoggedIn()).toBe(true);
  expect(mockReport.mock.calls.map(([message]) => message)).toEqual([
    'KEYCHAIN_INITIALIZE_NO_AUTH0ID',
    'KEYCHAIN_INITIALIZE_NO_REFRESH_TOKEN',
    'KEYCHAIN_INITIALIZE_NO_IDENTITY_TOKEN',
  ]);
  expect(JSON.stringify(mockReport.mock.calls)).not.toContain('secret');
  expect(() => setAccessToken('')).toThrow('tried to set accessToken to undefined!');
  expect(getAccessToken()).toBe('secret');
});

test.each([
  ['holds nothing', () => undefined],
  [
    'cannot be read',
    () => {
      throw new Error('locked');
    },
  ],
])('a store that %s means signed out, without a report', async (_case, read) => {
  mockRead = read;
  await initialize();
  expect(isLoggedIn()).toBe(false);
  expect(mockReport).not.toHaveBeenCalled();
});
