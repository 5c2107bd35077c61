import type { Transaction } from './store';

export interface ListedTicket {
  id: string;
  productId?: string;
  ridesLeft?: number;
  /** Received by a voucher code or in a campaign. */
  isGift?: boolean;
}

/** The server's current lists of tickets; one is undefined if it couldn't be loaded. */
export interface TicketLists {
  /** Bought, but not activated yet. */
  bought?: readonly ListedTicket[];
  active?: readonly ListedTicket[];
}

/**
 * `arrived`: some or all of its tickets are listed. `confirmed`: it was successful, but its ticket isn't listed yet.
 * `past`: nothing more will come of it.
 */
export type Outcome =
  { is: 'arrived'; tickets: string[] } | { is: 'confirmed' | 'unknown' | 'overdue' | 'past' };

/** In minutes. */
const waits = {
  /** As promised in the texts. */
  usual: 1,
  /** For travellers who still have to confirm the payment at their bank. */
  atBank: 5,
  /** The ticket is certain to appear, but it may take longer. */
  confirmed: 15,
};

type Timed = Pick<Transaction, 'at' | 'progress' | 'isAtBank'>;

// The absolute difference, since the phone's clock may have been set back.
const isOlderThan = (wait: keyof typeof waits, { at }: Pick<Transaction, 'at'>, now: number) =>
  Math.abs(now - at) > waits[wait] * 60_000;

export const isOverdue = (transaction: Timed, now = Date.now()) => {
  const { progress, isAtBank } = transaction;
  const wait = progress === 'confirmed' ? progress : isAtBank ? 'atBank' : 'usual';
  return progress === 'overdue' || isOlderThan(wait, transaction, now);
};

export const isActivation = ({ kind }: Pick<Transaction, 'kind'>) => kind === 'activation';

/** By now the lists show what became of this activation: a ticket, which may have expired, or the ride that is left. */
const isPastActivation = (transaction: Pick<Transaction, 'kind' | 'at'>, now = Date.now()) =>
  isActivation(transaction) && isOlderThan('confirmed', transaction, now);

/** Whether a ticket may exist that no list shows yet, however late it is. */
export const isExpected = ({ progress }: Pick<Transaction, 'progress'>) => progress !== 'arrived';

/**
 * Whether to reload the lists for these expected tickets. In the first quarter of an hour that is always so; then the
 * pauses grow: after an hour to two minutes, after ten hours to 20. When the app is opened they begin anew, since the
 * traveller may have paid at the bank just now.
 */
export const isTimeToLook = (
  expected: readonly Pick<Transaction, 'at'>[],
  { openedAt, lookedAt }: { openedAt: number; lookedAt: number },
  now = Date.now(),
) =>
  expected.some(
    ({ at }) => Math.abs(now - lookedAt) >= Math.min((now - at) / 30, Math.abs(lookedAt - openedAt)),
  );

/** The traveller is told that the ticket is on its way. */
export const isOnItsWay = (transaction: Pick<Transaction, 'kind' | 'at' | 'progress'>) =>
  ['sent', 'confirmed'].includes(transaction.progress) && !isPastActivation(transaction);

/** The number of rides left on a ticket, minus activations that the lists don't show yet. */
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

/** An activation can only have been successful if the ticket has fewer rides left than before. */
const canHaveHappened = (transaction: Transaction, { bought }: TicketLists) => {
  const { thing, progress, ridesLeft = 0 } = transaction;
  if (!isActivation(transaction) || progress === 'confirmed') return true;
  return Boolean(bought && (bought.find(({ id }) => id === thing)?.ridesLeft ?? 0) < ridesLeft);
};

/** Returns whether a ticket can be the result of this transaction. */
const fits = ({ kind, thing, productId = thing }: Transaction, isCodeAwaited: boolean) => {
  if (kind === 'voucher') return ({ isGift }: ListedTicket) => isGift;
  // Tickets from a campaign look like those from a voucher code.
  return (ticket: ListedTicket) =>
    ticket.productId === productId && !(kind === 'purchase' && isCodeAwaited && ticket.isGift);
};

/** Tickets that can be the result and weren't listed before. Unknown earlier lists only matter until it is confirmed. */
const newTickets = (transaction: Transaction, { bought, active }: TicketLists, isCodeAwaited: boolean) => {
  const { progress, before = progress === 'confirmed' ? [] : undefined } = transaction;
  const listed = isActivation(transaction) ? active : bought;
  if (!before || !listed) return [];
  return listed
    .filter(fits(transaction, isCodeAwaited))
    .map(({ id }) => id)
    .filter(id => !before.includes(id));
};

/** What the traveller knows to be successful comes first, then what the server has confirmed. */
const certaintyOf = ({ progress, isNoted }: Transaction) =>
  (isNoted ? 2 : 0) + (progress === 'confirmed' ? 1 : 0);
const byClaim = (one: Transaction, other: Transaction) =>
  certaintyOf(other) - certaintyOf(one) || one.at - other.at;

/**
 * Determines the result of each transaction from the lists of tickets. A ticket proves a transaction if it has the
 * right type, wasn't listed before and isn't the result of another one. Nothing counts as overdue unless the lists
 * were just reloaded (`hasAsked`), since the app may have been in the background for hours. Without an answer only an
 * activation does: the traveller may be on board without a valid ticket.
 */
export const outcomesOf = (
  transactions: readonly Transaction[],
  lists: TicketLists,
  { hasAsked = false, now = Date.now() } = {},
) => {
  const claimed = new Set<string>();
  const isCodeAwaited = transactions.some(one => one.kind === 'voucher' && isOnItsWay(one));

  const outcomeOf = (transaction: Transaction): Outcome => {
    if (!isExpected(transaction)) return { is: 'arrived', tickets: [] };
    const hasHappened = canHaveHappened(transaction, lists);
    const tickets = (hasHappened ? newTickets(transaction, lists, isCodeAwaited) : [])
      .filter(id => !claimed.has(id))
      .slice(0, transaction.count ?? 1);
    tickets.forEach(id => claimed.add(id));
    if (tickets.length) return { is: 'arrived', tickets };
    const isListKnown = hasAsked && Boolean(lists.bought);
    // Its ticket may still be valid, and only the other list would show it.
    if (isPastActivation(transaction, now)) return { is: isListKnown && lists.active ? 'past' : 'unknown' };
    if (isActivation(transaction) && hasHappened && transaction.progress !== 'confirmed')
      return { is: 'confirmed' };
    const isJudged = isActivation(transaction) ? hasAsked : isListKnown;
    return { is: isJudged && isOverdue(transaction, now) ? 'overdue' : 'unknown' };
  };
  return new Map([...transactions].sort(byClaim).map(one => [one.id, outcomeOf(one)]));
};
