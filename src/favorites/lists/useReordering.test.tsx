import { act, renderHook } from '@testing-library/react-native';
import { useContext, useState, type ReactNode } from 'react';
import { TabBarContext, type TabBar } from '@/shared/TabBarContext';
import type { ListConfig } from './listConfig';
import { useReordering } from './useReordering';

interface Place {
  id: string;
  name?: string;
}

const mockAccount = { isLoggedIn: true, places: [] as Place[] };
const mockSave = jest.fn();
jest.mock('@/account/keychain', () => ({ useLoggedIn: () => mockAccount.isLoggedIn }));
jest.mock('@/profile/changeFavorites', () => ({
  changeFavorites: (_: unknown, variables: object) => mockSave(variables),
}));
jest.mock('@/shared/useNetworkInfo', () => ({ useNetworkInfo: () => ({ isConnected: true }) }));
jest.mock('@/notifications/showSnackbarMessage', () => ({ showSnackbarMessage: jest.fn() }));
jest.mock('@/backend/apollo', () => ({
  getApolloClient: () => ({ query: async () => ({ data: { profile: { locations: mockAccount.places } } }) }),
}));

const Wrapper = ({ children }: { children: ReactNode }) => {
  const [showTabBar, setShowTabBar] = useState(true);
  return <TabBarContext value={{ showTabBar, setShowTabBar } as TabBar}>{children}</TabBarContext>;
};

const config = { list: 'locations', followsProfile: true } as ListConfig<Place>;
const [a, b, c] = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];

const begin = () => {
  const hook = renderHook(
    ({ places }: { places: Place[] }) => ({ ...useReordering(config, places), ...useContext(TabBarContext) }),
    {
      wrapper: Wrapper,
      initialProps: { places: [a, b] },
    },
  );
  act(() => hook.result.current.start());
  act(() => hook.result.current.arrange([b, a]));
  expect(hook.result.current.showTabBar).toBe(false);
  return hook;
};

beforeEach(() => {
  mockAccount.isLoggedIn = true;
  mockAccount.places = [a, b];
  mockSave.mockReset();
});

test('a new order is saved with what came from elsewhere, and can be tried again', async () => {
  const { result } = begin();
  mockAccount.places = [a, b, c];
  mockSave.mockRejectedValueOnce(new Error('offline'));
  await act(() => result.current.save());
  expect([result.current.arranged, result.current.isSaving]).toEqual([[b, a], false]);
  await act(() => result.current.save());
  expect(mockSave).toHaveBeenLastCalledWith({ ids: ['b', 'a', 'c'] });
  expect([result.current.arranged, result.current.showTabBar]).toEqual([undefined, true]);
});

test('what changes while an order is being saved stays to be saved next', async () => {
  const { result } = begin();
  let finish = () => {};
  mockSave.mockReturnValueOnce(new Promise<void>(resolve => (finish = resolve)));
  let saved: Promise<void> | undefined;
  act(() => void (saved = result.current.save()));
  act(() => result.current.arrange([b]));
  await act(async () => {
    finish();
    await saved;
  });
  expect(result.current.arranged).toEqual([b]);
});

test.each<[string, (tabBar: TabBar) => void]>([
  ['the tab bar comes back', ({ setShowTabBar }) => setShowTabBar(true)],
  ['the traveller is signed out', () => (mockAccount.isLoggedIn = false)],
])('nothing is saved when %s', (_, end) => {
  const { result, rerender } = begin();
  act(() => end(result.current));
  rerender({ places: [a, b] });
  expect([result.current.arranged, result.current.showTabBar]).toEqual([undefined, true]);
  expect(mockSave).not.toHaveBeenCalled();
});

test('places that change or go elsewhere do so here, too', () => {
  const { result, rerender } = begin();
  const renamed = { id: 'b', name: 'Office' };
  rerender({ places: [c, renamed] });
  expect(result.current.arranged).toEqual([renamed]);
});
