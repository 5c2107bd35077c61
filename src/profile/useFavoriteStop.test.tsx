import { act, renderHook } from '@testing-library/react-native';
import { getOperationName } from '@apollo/client/utilities';
import { AddFavoriteStopDocument } from '@/backend/graphqlOperations';
import { changeFavorites } from './changeFavorites';
import { useFavoriteStop } from './useFavoriteStop';

const mockAccount = { id: 'noor', isLoggedIn: true, isFavorite: false };
const mockLogin = jest.fn(async () => false);
const mockMutate = jest.fn<Promise<object>, [object]>();
const mockRefetch = jest.fn();
const mockSaid = jest.fn();
const mockShown = jest.fn();

jest.mock('@/account/keychain', () => ({
  getAuth0Id: () => mockAccount.id,
  isLoggedIn: () => mockAccount.isLoggedIn,
}));
jest.mock('@/account/useLogin', () => ({ useLogin: () => ({ login: mockLogin }) }));
jest.mock('@/device/screenReader', () => ({ announceForAccessibility: (text: string) => mockSaid(text) }));
jest.mock('@/notifications/showSnackbarMessage', () => ({
  showSnackbarMessage: (text: string) => mockShown(text),
}));
jest.mock('@/telemetry/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('@/widgets/SyncEffect', () => ({ syncWithServer: jest.fn() }));
jest.mock('./favoriteIds', () => ({ useIsMarkedFavorite: () => mockAccount.isFavorite }));
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({
    mutate: mockMutate,
    cache: { extract: () => ({}) },
    getObservableQueries: () => new Map([['1', { queryName: 'Widgets', refetch: mockRefetch }]]),
  }),
}));

const press = async () => {
  const { result } = renderHook(() => useFavoriteStop('303011'));
  await act(() => result.current.onFavoritePress({ id: '303011', name: 'Stadsplein' }, 'PRESS'));
  expect(result.current.loading).toBe(false);
  const [{ mutation }] = mockMutate.mock.lastCall as [{ mutation: Parameters<typeof getOperationName>[0] }];
  return [getOperationName(mutation), mockSaid.mock.lastCall?.[0]];
};

beforeEach(() => {
  Object.assign(mockAccount, { isLoggedIn: true, isFavorite: false });
  mockMutate.mockResolvedValue({});
  mockRefetch.mockResolvedValue({});
});

const added = 'Stadsplein has been successfully added to your favourites';

test('adds, removes, and tells when that failed', async () => {
  expect(await press()).toEqual(['AddFavoriteStop', added]);
  mockAccount.isFavorite = true;
  expect((await press())[0]).toBe('RemoveFavoriteStop');
  expect(mockShown).not.toHaveBeenCalled();
  mockMutate.mockRejectedValue(new Error('offline'));
  const failure = 'Something went wrong with removing your stop. Try again later.';
  expect(await press()).toEqual(['RemoveFavoriteStop', failure]);
  expect(mockShown).toHaveBeenCalledWith(failure);
});

test('whoever signs out meanwhile is told of no failure', async () => {
  mockShown.mockClear();
  mockMutate.mockImplementation(async () => {
    mockAccount.isLoggedIn = false;
    throw new Error('ended');
  });
  await press();
  expect(mockShown).not.toHaveBeenCalled();
});

test('what is added stays added when the home screen cannot be refreshed', async () => {
  mockRefetch.mockRejectedValue(new Error('offline'));
  expect(await press()).toEqual(['AddFavoriteStop', added]);
});

test('who signs in for it wants to add, whatever the account holds', async () => {
  mockAccount.isLoggedIn = false;
  expect(await press()).toEqual(['AddFavoriteStop', added]);
  expect(mockLogin).toHaveBeenCalledTimes(1);
});

test('a lost answer holds the next change back for five seconds', async () => {
  jest.useFakeTimers();
  mockMutate.mockClear().mockReturnValueOnce(new Promise(() => {}));
  for (const id of ['1', '2']) void changeFavorites(AddFavoriteStopDocument, { id });
  await jest.advanceTimersByTimeAsync(4999);
  expect(mockMutate).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(1);
  expect(mockMutate).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('changes are sent in turn, and those that wait at a sign-out are dropped', async () => {
  mockMutate.mockClear();
  let answer = () => {};
  mockMutate.mockReturnValueOnce(new Promise(resolve => (answer = () => resolve({}))));
  const [first, second] = ['1', '2'].map(id => changeFavorites(AddFavoriteStopDocument, { id }));
  await Promise.resolve();
  mockAccount.id = 'jef';
  answer();
  await expect(second).rejects.toThrow('signed out');
  await first;
  expect(mockMutate).toHaveBeenCalledTimes(1);
});
