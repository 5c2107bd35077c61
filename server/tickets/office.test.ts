import { createAccounts } from '../accounts';
import { createClock, createWorld } from '../world';
import { createTicketOffice } from './office';

const clock = createClock();
clock.stop();
const accounts = createAccounts(createWorld({ clock }));
const office = createTicketOffice(clock, accounts);
const [giver, receiver] = accounts.all() as [
  ReturnType<typeof accounts.all>[0],
  ReturnType<typeof accounts.all>[0],
];
const later = (milliseconds: number) => clock.set(clock.now() + milliseconds);
const codeOf = (error: unknown) => (error as { extensions: { code: string } }).extensions.code;
const refusalOf = (action: () => unknown) => {
  try {
    return action();
  } catch (error) {
    return codeOf(error);
  }
};

test('ten fast requests use up one ride, and a later one the next', () => {
  const { id } = office.give(giver, { productId: 'ML' });
  const rides = Array.from({ length: 10 }, () => office.activate(giver, id).id);
  expect([new Set(rides).size, office.find(giver, id).ridesLeft]).toEqual([1, 9]);
  later(5000);
  expect(office.activate(giver, id).id).not.toBe(rides[0]);
  expect(office.find(giver, id).ridesLeft).toBe(8);
});

test('a ticket moves to whoever redeems its code, once, and belongs to nobody else before', () => {
  const { id } = office.give(giver, { productId: 'M60' });
  const { code } = office.passOn(giver, id);
  expect(office.passOn(giver, id).code).toBe(code);
  expect(refusalOf(() => office.activate(giver, id))).toBe('TICKET_NOT_ACTIVATABLE');
  expect(refusalOf(() => office.activate(receiver, id))).toBe('TICKET_NOT_FOUND');
  expect([office.receive(giver, code), office.receive(receiver, 'GUESSED')]).toEqual([false, false]);

  const before = office.ticketsOf(receiver).length;
  expect([office.receive(receiver, code), office.receive(receiver, code)]).toEqual([true, true]);
  const received = office.ticketsOf(receiver).slice(before);
  expect(received).toHaveLength(1);
  later(5000);
  expect(office.receive(receiver, code)).toBe(false);
  expect(refusalOf(() => office.keep(giver, id))).toBe('VOUCHER_ALREADY_REDEEMED');
  expect(refusalOf(() => office.passOn(receiver, received[0]!.id))).toBe(
    'GENERATE_VOUCHER_CONTRACT_NOT_ALLOWED',
  );
});

test('a ticket with used rides is not passed on, and a withdrawn code is worth nothing', () => {
  const { id } = office.give(giver, { productId: 'ML' });
  const { code } = office.passOn(giver, id);
  office.keep(giver, id);
  expect(office.receive(receiver, code)).toBe(false);
  office.activate(giver, id);
  expect(refusalOf(() => office.passOn(giver, id))).toBe('GENERATE_VOUCHER_CONTRACT_INCOMPLETE');
});
