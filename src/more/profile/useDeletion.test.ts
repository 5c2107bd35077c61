import { act, renderHook, waitFor } from '@testing-library/react-native';
import { setStore } from '@/store/storeRef';
import { forgetWalletOf } from '@/tolvia/forgetWallet';
import { isPurchaseAwaited } from '@/transactions/transact';
import { useDeletion } from './useDeletion';

const mockDelete = jest.fn();
let mockIsLoggedIn = true;
jest.mock('@/account/keychain', () => ({ isLoggedIn: () => mockIsLoggedIn }));
jest.mock('@/telemetry/analytics', () => ({ logEvent: async () => undefined }));
jest.mock('@/transactions/transact', () => ({ isPurchaseAwaited: jest.fn(() => false) }));
jest.mock('@/tolvia/forgetWallet', () => ({ forgetWalletOf: jest.fn(async () => undefined) }));
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({
    query: () => Promise.reject(new Error('Not without credentials')),
    readQuery: () => (mockIsLoggedIn ? { profile: { galtiroWalletId: 'own' } } : null),
  }),
}));
jest.mock('@/backend/graphqlOperations', () => ({ useDeleteProfileMutation: () => [mockDelete] }));

const latestReason = (latestLogoutReason: string) =>
  setStore({ getState: () => ({ device: { latestLogoutReason } }) } as never);

beforeEach(() => {
  jest.clearAllMocks();
  mockIsLoggedIn = true;
  latestReason('USER_TRIGGERED');
});

const remove = () => {
  const signOut = jest.fn(async () => undefined);
  const { result } = renderHook(() => useDeletion(signOut));
  act(() => result.current.confirm());
  return { signOut, result };
};

test.each([
  ['that was confirmed', undefined, true],
  ['that another request was the first to notice', 'APOLLO_ERROR_401', true],
  ['during which the traveller has signed out', 'USER_TRIGGERED', false],
])('a deletion %s is not called a failure', async (_, signedOutBy, isWalletForgotten) => {
  mockDelete.mockImplementation(async () => {
    if (!signedOutBy) return;
    mockIsLoggedIn = false;
    latestReason(signedOutBy);
    throw new Error('Ended by the sign-out');
  });
  const { signOut, result } = remove();
  await waitFor(() => expect(signOut).toHaveBeenCalled());
  expect(result.current.failure).toBeUndefined();
  expect(jest.mocked(forgetWalletOf).mock.calls).toEqual(isWalletForgotten ? [['own']] : []);
});

test('nothing is deleted while a ticket is being paid', async () => {
  jest.mocked(isPurchaseAwaited).mockReturnValueOnce(true);
  const { result } = remove();
  await waitFor(() => expect(result.current.failure).toBe('awaited_purchase'));
  expect(mockDelete).not.toHaveBeenCalled();
});
