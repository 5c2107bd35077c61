import { mostToBuy } from './walletCapacity';

const bought = (...numbers: string[]) => numbers.map(contractSerialNumber => ({ contractSerialNumber }));

test.each([
  ['nothing held', [], [], [], 8, 8],
  ['a limit of the partner', ['a'], [], [], 5, 5],
  ['a limit that was read while the wallet was full', ['a', 'b'], [], [], 0, 1],
  ['one place left', ['a', 'b', 'c', 'd', 'e', 'f', 'g'], [], [], 5, 1],
  ['a contract in use counts once', ['a', 'b', 'c', 'd', 'e', 'f', 'g'], ['a'], [], 5, 1],
  ['what is paid for needs its place', ['a', 'b'], ['c'], [{ count: 4 }, {}], 5, 0],
])('room in the wallet: %s', (_, held, active, pendingOrders, limit, most) => {
  const activeTickets = active.map(id => ({ id }));
  expect(mostToBuy({ boughtTickets: bought(...held), activeTickets, pendingOrders }, limit)).toBe(most);
});
