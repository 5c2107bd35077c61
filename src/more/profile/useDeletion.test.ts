import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useDeletion } from './useDeletion';

jest.mock('@/account/keychain', () => ({ isLoggedIn: () => false }));
jest.mock('@/telemetry/analytics', () => ({ logEvent: async () => undefined }));
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({ query: () => Promise.reject(new Error('Not without credentials')) }),
}));
jest.mock('@/backend/graphqlOperations', () => ({
  useDeleteProfileMutation: () => [() => Promise.reject(new Error('Ended by the sign-out'))],
}));

test('a deletion that another request was the first to notice is not called a failure', async () => {
  const signOut = jest.fn(async () => undefined);
  const { result } = renderHook(() => useDeletion(signOut));
  act(() => result.current.confirm());
  await waitFor(() => expect(signOut).toHaveBeenCalled());
  expect(result.current.failure).toBeUndefined();
});
