import { act, render } from '@testing-library/react-native';
import { ThemeProvider } from 'styled-components/native';
import { useSubscriptionsByCardLazyQuery } from '@/backend/graphqlOperations';
import { light } from '@/shared/theme';
import { PivexCardSyncing } from './PivexCardSyncing';

jest.mock('@/account/keychain', () => ({ useLoggedIn: () => true }));
jest.mock('@/backend/graphqlOperations', () => ({ useSubscriptionsByCardLazyQuery: jest.fn() }));

it('asks for the passes of a new card every 15 seconds, whatever fails, until it is taken away', () => {
  jest.useFakeTimers();
  const ask = jest.fn().mockRejectedValue(new Error('no network'));
  jest.mocked(useSubscriptionsByCardLazyQuery).mockReturnValue([ask] as never);
  const { unmount } = render(<PivexCardSyncing />, {
    wrapper: ({ children }) => <ThemeProvider theme={light}>{children}</ThemeProvider>,
  });
  act(() => jest.advanceTimersByTime(14_999));
  expect(ask).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(15_001));
  expect(ask.mock.calls).toEqual([[], []]);
  unmount();
  jest.advanceTimersByTime(60_000);
  expect(ask).toHaveBeenCalledTimes(2);
});
