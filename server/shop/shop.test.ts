import { createAccounts } from '../accounts';
import { createTicketOffice } from '../tickets/office';
import { createClock, createWorld } from '../world';
import { testCards } from './bank';
import { createCashDesk } from './cashDesk';
import { createPayments } from './payments';
import { createVoucherDesk } from './vouchers';

const clock = createClock();
clock.stop();
const accounts = createAccounts(createWorld({ clock }));
const office = createTicketOffice(clock, accounts);
const desk = createCashDesk(clock, office);
const payments = createPayments(clock, desk);
const vouchers = createVoucherDesk(clock, office);
const [buyer, other] = accounts.all() as [
  ReturnType<typeof accounts.find> & object,
  ReturnType<typeof accounts.find> & object,
];

const later = (milliseconds = 5000) => clock.set(clock.now() + milliseconds);
const refusalOf = (action: () => unknown) => {
  try {
    return action();
  } catch (error) {
    return (error as { extensions: { code: string } }).extensions.code;
  }
};
const request = { productCode: 'M60', number: 2, travellers: 1 };
const held = () => office.ticketsOf(buyer).length;
const numberOf = (says: string) => testCards.find(card => card.says.en === says)!.number;
const charge = (order: ReturnType<typeof desk.order>, says: string, value = order.amount) =>
  payments.charge(
    buyer,
    order,
    {
      amount: value,
      paymentMethod: { type: 'scheme', encryptedCardNumber: `test_${numberOf(says)}` },
      storePaymentMethod: false,
    },
    '',
  );

beforeEach(() => later());

test('ten fast requests are one order, and it is paid once', () => {
  const orders = Array.from({ length: 10 }, () => desk.order(buyer, request));
  expect(new Set(orders.map(({ id }) => id)).size).toBe(1);
  expect(charge(orders[0]!, 'is accepted')).toMatchObject({ resultCode: 'Authorised' });
  expect(charge(orders[1]!, 'is accepted')).toBeUndefined();
  expect(held()).toBe(2);
  later();
  expect(desk.order(buyer, request).id).not.toBe(orders[0]!.id);
});

test('a second press is one on a fast clock, too', () => {
  const { id } = desk.order(buyer, request);
  clock.run(600);
  later(60_000);
  expect(desk.order(buyer, request).id).toBe(id);
  clock.stop();
});

test('no ticket without its own amount, a willing card, and its own buyer', () => {
  const before = held();
  const order = desk.order(buyer, request);
  expect(charge(order, 'is accepted', 1)).toMatchObject({ refusalReasonCode: '7' });
  expect(charge(order, 'refused (24)')).toMatchObject({ refusalReasonCode: '24' });
  expect(desk.find(other, order.id)).toBeUndefined();
  expect(held()).toBe(before);
});

test('at the bank a yes hands the ticket over, even if the app never asks again', () => {
  const before = held();
  const order = desk.order(buyer, request);
  const { action } = charge(order, 'asks the bank') as { action: { paymentData: string } };
  expect(held()).toBe(before);
  const payment = payments.find(action.paymentData)!;
  payments.decide(payment, true);
  payments.decide(payment, false);
  expect(payments.outcomeOf(buyer, payment.id)).toMatchObject({ resultCode: 'Authorised' });
  expect(payments.outcomeOf(other, payment.id)).toBeUndefined();
  expect(held()).toBe(before + 2);
});

test('what was called refused is not charged later', () => {
  const before = held();
  const { action } = charge(desk.order(buyer, request), 'asks the bank') as {
    action: { paymentData: string };
  };
  const payment = payments.find(action.paymentData)!;
  expect(payments.outcomeOf(buyer, payment.id)).toMatchObject({ resultCode: 'Refused' });
  payments.decide(payment, true);
  expect(held()).toBe(before);
});

test('a payment that is pending hands the ticket over when the money comes', () => {
  const order = desk.order(buyer, { ...request, number: 1 });
  expect(charge(order, 'takes a while')).toEqual({ resultCode: 'Pending' });
  expect(office.ticketsOf(buyer).at(-1)!.listedAt).toBeGreaterThan(clock.now() + office.delay);
});

test('what is limited to a day is limited', () => {
  const daily = { ...request, productCode: 'M1D', number: 3 };
  expect(refusalOf(() => desk.order(buyer, { ...daily, number: 4 }))).toBe('TOO_MUCH_TICKETS_TODAY');
  charge(desk.order(buyer, daily), 'is accepted');
  later();
  expect(refusalOf(() => desk.order(buyer, { ...daily, number: 1 }))).toBe('TOO_MUCH_TICKETS_TODAY');
  later(24 * 3_600_000);
  expect(desk.order(buyer, { ...daily, number: 1 }).amount).toBe(850);
});

test('who guesses codes five times has to wait an hour', () => {
  const guess = () => refusalOf(() => vouchers.check(other, 'GUESSED'));
  const answers = Array.from({ length: 6 }, guess);
  expect(answers.slice(4)).toEqual(['VOUCHER_NOT_FOUND', 'VOUCHER_RATE_LIMIT_REACHED']);
  expect(refusalOf(() => vouchers.redeem(other, 'WELCOME27'))).toBe('VOUCHER_RATE_LIMIT_REACHED');
  later(3_600_001);
  const before = office.ticketsOf(other).length;
  for (let press = 0; press < 10; press += 1) vouchers.redeem(other, 'WELCOME27');
  expect(office.ticketsOf(other)).toHaveLength(before + 1);
  expect(refusalOf(() => vouchers.check(other, 'WELCOME27'))).toBe('VOUCHER_LIMIT_REACHED_FOR_CUSTOMER');
});
