import { mostToBuy } from './cards/walletCapacity';
import { isWithinHour, timeOf } from './cards/validity';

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

const validFrom = '2027-01-04T08:00:00.000Z';
const validUntil = '2027-01-04T09:00:00.000Z';

test.each([
  [10, 50, 10 / 60, true],
  [59, 1, 59 / 60, true],
  [60, 0, 1, false],
  [80, 0, 80 / 60, false],
])('after %i minutes %i are left', (minutes, minutesLeft, progress, canTransfer) => {
  const now = new Date(Date.parse(validFrom) + (minutes + 0.5) * 60_000);
  expect(timeOf({ validFrom, validUntil }, now)).toEqual({ minutesLeft, progress, canTransfer });
  const bundle = { isInUse: true, contractSerialNumber: 'a' };
  expect(isWithinHour(bundle, [{ id: 'a', validFrom }], now)).toBe(canTransfer);
  expect(isWithinHour(bundle, [], now)).toBe(false);
  expect(isWithinHour(bundle, undefined, now)).toBe(true);
});
