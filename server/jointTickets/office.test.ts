import { createAccounts } from '../accounts';
import { createClock, createWorld } from '../world';
import { encipherFor } from './keys';
import { writeMoment } from './moments';
import { createJointOffice, networks, ROOM } from './office';

const clock = createClock();
clock.stop();
const accounts = createAccounts(createWorld({ clock }));
const paid = new Set<string>();
const office = createJointOffice(clock, accounts, transactionId => paid.has(transactionId));
const [buyer] = accounts.all();

const pass = (minutes: number) => clock.set(clock.now() + minutes * 60_000);
const refusalOf = (action: () => unknown) => {
  try {
    action();
  } catch (error) {
    return Number(/errorCode=(\d+)/.exec((error as Error).message)?.[1]);
  }
  return undefined;
};
const buy = (wallet: string, quantity = 1, article = 'TV-1') => {
  const { transactionId } = office.order(wallet, article, quantity);
  paid.add(transactionId);
  office.load(wallet, transactionId);
  return office.contractsOf(wallet).at(-1)!;
};
const validation = (serialNumber: string, networkId: number, more = {}) => ({
  serialNumber,
  networkId,
  key: '',
  firstName: '',
  lastName: '',
  ...more,
});

let wallet: string;
beforeEach(() => {
  accounts.reset(buyer!.id);
  wallet = office.issueWallet(accounts.find(buyer!.id)!);
  office.create(wallet);
});

test('a wallet has nineteen characters, and opens for those alone who know them', () => {
  expect(wallet).toMatch(/^(?=.*\d).{19}$/);
  expect(refusalOf(() => office.connect(wallet))).toBeUndefined();
  for (const other of ['', 'TV00000000000000000']) expect(refusalOf(() => office.create(other))).toBe(3);
});

test('an order is handed over once, when it is paid for and there is room', () => {
  const { transactionId } = office.order(wallet, 'TV-1', 2);
  expect(refusalOf(() => office.load(wallet, transactionId))).toBe(8);
  const buyerHoldsTickets = () => office.holdsTickets(accounts.find(buyer!.id)!);
  expect(buyerHoldsTickets()).toBe(false);
  paid.add(transactionId);
  expect(buyerHoldsTickets()).toBe(true);
  office.load(wallet, transactionId);
  office.load(wallet, transactionId);
  expect(office.contractsOf(wallet)).toHaveLength(2);
  expect(refusalOf(() => office.order(wallet, 'TV-1', ROOM - 1))).toBe(6);
  expect(refusalOf(() => office.load(wallet, 'another'))).toBe(7);
});

test('one ride lasts for an hour of transfers, then the next one begins', () => {
  const contract = buy(wallet, 1, 'TV-10');
  const getOn = (networkId: number, more?: object) =>
    refusalOf(() => office.validate(wallet, validation(contract.serialNumber, networkId, more)));
  expect(getOn(networks.QUVA)).toBeUndefined();
  pass(59);
  expect(getOn(networks.WOV)).toBe(17);
  expect(getOn(networks.WOV, { scanned: 'tram/city' })).toBeUndefined();
  expect(getOn(networks.WOV, { scanned: 'bus/far' })).toBe(21);
  expect(contract.ridesLeft).toBe(9);
  pass(2);
  expect(getOn(networks.QUVA)).toBeUndefined();
  expect(contract.ridesLeft).toBe(8);
});

test('a company reads the names that were written for it, and no others', () => {
  const { serialNumber } = buy(wallet);
  const names = encipherFor(office.publicKeyOf(networks.RV), { firstName: 'Noor', lastName: 'Claes' });
  const getOn = (networkId: number) =>
    refusalOf(() => office.validate(wallet, validation(serialNumber, networkId, names)));
  expect(getOn(networks.ZERL)).toBe(12);
  expect(getOn(networks.RV)).toBeUndefined();
});

test('the code for the gates changes, the others stay', () => {
  const contract = buy(wallet);
  const read = (every?: number) => office.codeOf(wallet, contract, every);
  const [before, lasting] = [read(30_000), read()];
  pass(1);
  expect(read(30_000)).not.toBe(before);
  expect(read()).toBe(lasting);
});

test('moments are written as on the clocks of the network', () => {
  expect(writeMoment(Date.parse('2027-07-05T11:30:00Z'))).toBe('Jul 5, 2027 01:30:00 PM');
});
