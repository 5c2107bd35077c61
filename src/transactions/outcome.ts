import type { Transaction } from './store';

export interface ListedTicket {
  id: string;
  productId?: string;
  ridesLeft?: number;
  /** It came by a code, or through a campaign. */
  isGift?: boolean;
}

/** The tickets as the company lists them now. One is missing where it could not be read. */
export interface TicketLists {
  /** They wait to be activated. */
  bought?: readonly ListedTicket[];
  active?: readonly ListedTicket[];
}

/** `arrived`: some or all of its tickets. `confirmed`: it has happened, though its ticket is not listed yet. */
export type Outcome =
  { is: 'arrived'; tickets: string[] } | { is: 'confirmed' } | { is: 'unknown' } | { is: 'overdue' };

/** In minutes. */
const waits = {
  /** As long as the texts promise. */
  usual: 1,
  /** A traveller who confirms at the bank. */
  atBank: 5,
  /** It is certain to come, though the bank may take longer than the company. */
  confirmed: 15,
};

type Timed = Pick<Transaction, 'at' | 'progress' | 'isAtBank'>;

export const isOverdue = ({ at, progress, isAtBank }: Timed, now = Date.now()) => {
  const kind = progress === 'confirmed' ? progress : isAtBank ? 'atBank' : 'usual';
  return progress === 'overdue' || now > at + waits[kind] * 60_000;
};

/** The traveller is told that it is on its way. */
export const isOnItsWay = ({ progress }: Pick<Transaction, 'progress'>) =>
  progress === 'sent' || progress === 'confirmed';

export const isActivation = ({ kind }: Pick<Transaction, 'kind'>) =>
  kind === 'activation' || kind === 'jointValidation';

/** What will be left on a ticket before the next ride is taken: the lists may not know of the last ones yet. */
export const ridesLeftOn = (
  ticketId: string,
  listed: number,
  transactions: readonly Pick<Transaction, 'thing' | 'ridesLeft'>[],
) =>
  transactions.reduce(
    (least, { thing, ridesLeft: before }) =>
      thing === ticketId && before !== undefined ? Math.min(least, before - 1) : least,
    listed,
  );

/** An activation is known by the ticket that it takes a ride from. */
const canHaveHappened = (transaction: Transaction, { bought }: TicketLists) => {
  const { thing, progress, ridesLeft = 0 } = transaction;
  if (!isActivation(transaction) || progress === 'confirmed') return true;
  return Boolean(bought && (bought.find(({ id }) => id === thing)?.ridesLeft ?? 0) < ridesLeft);
};

/** Whether this ticket can be what comes of it. */
const fits = ({ kind, thing, productId = thing }: Transaction, isCodeAwaited: boolean) => {
  if (kind === 'voucher') return ({ isGift }: ListedTicket) => isGift;
  // A ticket that was bought through a campaign looks like the gift of a code.
  return (ticket: ListedTicket) =>
    ticket.productId === productId && !(kind === 'purchase' && isCodeAwaited && ticket.isGift);
};

/** The tickets that can come of it, and were not listed before. What is certain to come needs no such proof. */
const newTickets = (transaction: Transaction, { bought, active }: TicketLists, isCodeAwaited: boolean) => {
  const { progress, before = progress === 'confirmed' ? [] : undefined } = transaction;
  const listed = isActivation(transaction) ? active : bought;
  if (!before || !listed) return [];
  return listed
    .filter(fits(transaction, isCodeAwaited))
    .map(({ id }) => id)
    .filter(id => !before.includes(id));
};

/** What is certain comes first, then what began first. */
const byClaim = (one: Transaction, other: Transaction) =>
  Number(other.progress === 'confirmed') - Number(one.progress === 'confirmed') || one.at - other.at;

/**
 * What has become of each transaction, by the lists alone. A ticket is the proof of one of them: it is of the right kind,
 * was not listed before, and no other one has claimed it. Before anything is overdue the lists have to be asked for: the app
 * may have slept for hours.
 */
export const outcomesOf = (
  transactions: readonly Transaction[],
  lists: TicketLists,
  { hasAsked = false, now = Date.now() } = {},
) => {
  const claimed = new Set<string>();
  const isCodeAwaited = transactions.some(one => one.kind === 'voucher' && isOnItsWay(one));

  const outcomeOf = (transaction: Transaction): Outcome => {
    const hasHappened = canHaveHappened(transaction, lists);
    const tickets = (hasHappened ? newTickets(transaction, lists, isCodeAwaited) : [])
      .filter(id => !claimed.has(id))
      .slice(0, transaction.count ?? 1);
    tickets.forEach(id => claimed.add(id));
    if (tickets.length) return { is: 'arrived', tickets };
    if (isActivation(transaction) && hasHappened && transaction.progress !== 'confirmed')
      return { is: 'confirmed' };
    return { is: hasAsked && isOverdue(transaction, now) ? 'overdue' : 'unknown' };
  };
  return new Map(transactions.toSorted(byClaim).map(one => [one.id, outcomeOf(one)]));
};
