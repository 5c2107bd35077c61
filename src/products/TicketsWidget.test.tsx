import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client/core';
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { UnknownAction } from 'redux';
import { store } from '@/app/store';
import type { ActiveProduct, BoughtProduct } from '@/backend/graphqlOperations';
import { HomeScreenContext, useHomeScreenContext } from '@/shared/HomeScreenContext';
import { ModalManagerProvider } from '@/shared/ModalManager';
import { Text } from '@/shared/Text';
import { renderInTheme } from '@/shared/testing/inTheme';
import { JointTicketsContext, noJointTickets, type JointTickets } from '@/shop/jointTickets';
import { productsActions } from '@/shop/store';
import {
  addTransaction,
  changeTransaction,
  completeTransaction,
  getTransactions,
  removeTransaction,
} from '@/transactions/store';
import { TicketsWidget } from './TicketsWidget';

let mockHeld: Held = {};
const mockRefetch = jest.fn(async () => undefined);
jest.mock('@/backend/graphqlOperations', () => ({
  ...jest.requireActual('@/backend/graphqlOperations'),
  useActiveProductsQuery: () => ({ data: mockHeld, loading: false, refetch: mockRefetch }),
}));
jest.mock('./bought/useBoughtProducts', () => ({
  useBoughtProducts: () => ({
    boughtProducts: mockHeld.boughtProducts,
    errorMessage: mockHeld.boughtProducts ? undefined : 'Out of order',
    isBoughtProductsLoading: false,
    refetch: mockRefetch,
  }),
}));
jest.mock('@/navigation/navigation', () => ({ useNavigate: () => jest.fn() }));
jest.mock('@/shared/useNetworkInfo', () => ({ useNetworkInfo: () => ({ isConnected: true }) }));
jest.mock('@/account/keychain', () => ({
  ...jest.requireActual('@/account/keychain'),
  useLoggedIn: () => true,
}));

const HOUR = 3_600_000;
const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();

const product = (name: string) => ({
  __typename: 'ProductInfo' as const,
  id: name,
  name: { __typename: 'TranslatedValue' as const, nl: name, fr: name, en: name },
  nrOfTickets: 1,
});
const active = (name: string, from: number, until: number): ActiveProduct => ({
  __typename: 'ActiveProduct',
  id: name,
  productInfo: product(name),
  validFrom: inHours(from),
  validUntil: inHours(until),
});
const bought = (name: string): BoughtProduct => ({
  __typename: 'BoughtProduct',
  id: name,
  productInfo: product(name),
  isActivatable: true,
  isCloseToExpiry: false,
  isInTransfer: false,
  nrOfTicketsLeft: 1,
  expires: inHours(100),
});

interface Held {
  activeProducts?: ActiveProduct[];
  /** Undefined simulates a server error. */
  boughtProducts?: BoughtProduct[];
}

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });

const show = async (held: Held, joint = noJointTickets) => {
  mockHeld = held;
  const home = renderHook(useHomeScreenContext).result.current;
  renderInTheme(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <ModalManagerProvider>
          <HomeScreenContext value={home}>
            <JointTicketsContext value={joint}>
              <TicketsWidget />
            </JointTicketsContext>
          </HomeScreenContext>
        </ModalManagerProvider>
      </ApolloProvider>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(100));
  return home.fireRefreshEvent;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

const used = active('Used', -3, -1);
const running = active('Running', -2, 1);
const newer = active('Newer', -1, 1);
const waiting = [bought('First'), bought('Second')];

test.each<[string, Held, string | RegExp]>([
  ['a used ticket', { activeProducts: [running, used], boughtProducts: waiting }, 'Used'],
  ['the newest in use', { activeProducts: [running, newer], boughtProducts: waiting }, 'Newer'],
  ['the first that waits', { boughtProducts: waiting }, 'First'],
  ['a failure', {}, /unable to load your tickets/],
  ['one in use despite a failure', { activeProducts: [running] }, 'Running'],
  ['the way to the shop', { boughtProducts: [] }, "You don't have any tickets"],
])('shows %s', async (_, held, shown) => {
  await show(held);
  expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.queryByText('Second')).toBeNull();
  if (held.boughtProducts?.length) expect(screen.getByText('Show all (2)')).toBeTruthy();
});

test.each<[string, string, Held, UnknownAction]>([
  [
    'an activation, with no other ticket to activate',
    'Your ticket is being activated',
    { boughtProducts: [bought('Second')] },
    productsActions.setActiveProductsPrediction({
      lastActivatedTimestamp: '',
      activatingProductsCounter: 1,
      expectedActiveProducts: 1,
    }),
  ],
  [
    'a purchase, with no other one to make',
    'Your purchase is being processed',
    { boughtProducts: [] },
    productsActions.setBoughtProductsPrediction({
      lastBoughtTimestamp: '',
      boughtProductsCounter: 1,
      expectedBoughtProducts: 1,
    }),
  ],
])('stands for %s', async (_, shown, held, begin) => {
  store.dispatch(begin);
  await show(held);
  expect(screen.getByText(shown)).toBeTruthy();
  expect(screen.queryByText(/^Second$|You don't have any tickets/)).toBeNull();
  screen.unmount();
  store.dispatch({ type: 'LOG_OUT' });
});

test('an unclear purchase is not denied, however late its ticket is', async () => {
  const id = addTransaction({ kind: 'purchase', thing: 'M60' });
  changeTransaction(id, { progress: 'overdue' });
  await show({ boughtProducts: [] });
  expect(screen.getByText('Need more tickets?')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Tickets: ' })).toBeTruthy();
  expect(screen.queryByText("You don't have any tickets")).toBeNull();
  act(() => removeTransaction(id));
});

test('the ticket of an unclear purchase only counts as seen once it is pressed, since the widget may be far down', async () => {
  addTransaction({ kind: 'purchase', thing: 'First' });
  completeTransaction(getTransactions()[0]!, ['First']);
  await show({ boughtProducts: waiting });
  expect(getTransactions()).toHaveLength(1);
  fireEvent.press(screen.getByText('First'));
  expect(getTransactions()).toEqual([]);
});

const Joint = () => <Text>Joint</Text>;

test.each<[string, Partial<JointTickets>, boolean]>([
  ['the joint tickets that wait', {}, true],
  ['no more of them while one is in use', { activeCount: 1 }, false],
  ['none of them until it is known whether one is in use', { activeTicketsAre: 'awaited' }, false],
])('without other tickets it shows %s', async (_, active, isShown) => {
  await show({ boughtProducts: [] }, { ...noJointTickets, ...active, boughtCount: 1, BoughtSection: Joint });
  expect(Boolean(screen.queryByText('Joint'))).toBe(isShown);
  expect(screen.queryByText("You don't have any tickets")).toBeNull();
});

test('asks again for joint tickets that could not be loaded', async () => {
  const refresh = jest.fn();
  await show({ boughtProducts: [] }, { ...noJointTickets, boughtTicketsAre: 'failed', refresh });
  expect(screen.getByText(/unable to load your tickets/)).toBeTruthy();
  fireEvent.press(screen.getByText('Try Again'));
  expect(refresh).toHaveBeenCalled();
});

test('shows a joint ticket in use despite a failure', async () => {
  await show({}, { ...noJointTickets, activeCount: 1, ActiveSection: Joint });
  expect(screen.getByText('Joint')).toBeTruthy();
});

test('is pulled down together with the home screen, for as long as it is there', async () => {
  const pull = await show({ boughtProducts: waiting });
  await act(async () => pull());
  expect(mockRefetch).toHaveBeenCalledTimes(2);
  screen.unmount();
  pull();
  expect(mockRefetch).toHaveBeenCalledTimes(2);
});

test('a press on a waiting ticket tells about it over the home screen', async () => {
  await show({ boughtProducts: waiting });
  fireEvent.press(screen.getByText('First'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Close')).toBeTruthy();
});
