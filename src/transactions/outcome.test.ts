import { isOverdue, outcomesOf, ridesLeftOn, type ListedTicket, type TicketLists } from './outcome';
import type { Transaction } from './store';

const now = Date.parse('2027-01-01T10:00:00Z');
const SECOND = 1000;

const begun = (given: Partial<Transaction>): Transaction => ({
  id: 'this',
  accountId: 'me',
  kind: 'purchase',
  thing: 'M60',
  before: ['old'],
  at: now - 10 * SECOND,
  progress: 'sent',
  ...given,
});
const hour = (id: string, more: Partial<ListedTicket> = {}) => ({ id, productId: 'M60', ...more });
const old = hour('old');

const code = begun({ kind: 'voucher', thing: 'v1' });
const ride = begun({ kind: 'activation', thing: 'ten', productId: 'M60', ridesLeft: 3 });
const ten = (ridesLeft: number) => hour('ten', { ridesLeft });
const dayTicket = begun({ id: 'other', thing: 'M1D', progress: 'confirmed' });

const outcome = (transaction: Transaction, lists: TicketLists, others: Transaction[] = [], hasAsked = true) =>
  outcomesOf([transaction, ...others], lists, { hasAsked, now }).get('this');

const arrived = (...tickets: string[]) => ({ is: 'arrived', tickets });
const unknown = { is: 'unknown' };

test.each<[string, Transaction, TicketLists, object, Transaction[]?]>([
  ['its ticket', begun({}), { bought: [old, hour('new')] }, arrived('new')],
  ['nothing new', begun({}), { bought: [old] }, unknown],
  ['a ticket of another kind', begun({}), { bought: [old, hour('new', { productId: 'M1D' })] }, unknown],
  ['one of two', begun({ count: 2 }), { bought: [old, hour('new')] }, arrived('new')],
  ['no list', begun({}), {}, unknown],
  ['new tickets, but nobody knew the old ones', begun({ before: undefined }), { bought: [old] }, unknown],
  [
    'a ticket of each kind that was bought',
    begun({}),
    { bought: [hour('day', { productId: 'M1D' }), hour('new')] },
    arrived('new'),
    [dayTicket],
  ],
  [
    'the ticket of a purchase that is confirmed',
    begun({}),
    { bought: [hour('theirs')] },
    unknown,
    [begun({ id: 'other', at: now, progress: 'confirmed' })],
  ],
  [
    'the gift of a code',
    begun({}),
    { bought: [hour('gift', { isGift: true })] },
    unknown,
    [{ ...code, id: 'other' }],
  ],
  ['a bought ticket, for a code', code, { bought: [old, hour('new')] }, unknown],
  ['a gift, for a code', code, { bought: [old, hour('gift', { isGift: true })] }, arrived('gift')],
  ['a ride gone and its ticket', ride, { bought: [ten(2)], active: [old, hour('new')] }, arrived('new')],
  ['the last ride gone', ride, { bought: [], active: [hour('new')] }, arrived('new')],
  ['a ride gone, but no ticket yet', ride, { bought: [ten(2)], active: [old] }, { is: 'confirmed' }],
  ['a ticket that somebody else activated', ride, { bought: [ten(3)], active: [hour('new')] }, unknown],
  ['no bought tickets read', ride, { active: [hour('new')] }, unknown],
])('a lost answer and lists with %s', (_, transaction, lists, expected, ...[others]) => {
  expect(outcome(transaction, lists, others)).toEqual(expected);
});

test.each<[string, Partial<Transaction>, number, boolean]>([
  ['lost', {}, 59, false],
  ['lost', {}, 61, true],
  ['lost on a clock that was wrong', {}, -61, true],
  ['confirmed', { progress: 'confirmed' }, 61, false],
  ['at its bank', { isAtBank: true }, 61, false],
  ['at its bank', { isAtBank: true }, 301, true],
])('one that is %s (%j), after %i seconds', (_, given, seconds, expected) => {
  const transaction = begun({ at: now - seconds * SECOND, ...given });
  expect(isOverdue(transaction, now)).toBe(expected);
  expect(outcome(transaction, { bought: [] })).toEqual(expected ? { is: 'overdue' } : unknown);
});

test.each<[number, string, TicketLists, string]>([
  [14, 'the ride gone', { bought: [ten(2)], active: [] }, 'confirmed'],
  [16, 'the ride gone', { bought: [ten(2)], active: [] }, 'past'],
  [16, 'the ride gone, but no running tickets', { bought: [ten(2)] }, 'unknown'],
  [2, 'the ride left', { bought: [ten(3)], active: [] }, 'overdue'],
  [16, 'the ride left', { bought: [ten(3)], active: [] }, 'past'],
  [2, 'nothing', {}, 'overdue'],
  [16, 'nothing', {}, 'unknown'],
])('%i minutes after a ride was sent, the lists show %s', (minutes, _, lists, is) => {
  expect(outcome({ ...ride, at: now - minutes * 60 * SECOND }, lists)).toEqual({ is });
});

test('nothing is overdue before the lists were asked for', () => {
  expect(outcome(begun({ at: now - 100 * SECOND }), { bought: [] }, [], false)).toEqual(unknown);
});

test('a ride that is confirmed counts as taken, though the list does not show it yet', () => {
  expect(ridesLeftOn('ten', 3, [])).toBe(3);
  expect(ridesLeftOn('ten', 3, [ride])).toBe(2);
  expect(ridesLeftOn('ten', 1, [ride])).toBe(1);
});
