import { isActivation, isExpected, outcomesOf, type TicketLists } from './outcome';
import { tellOverdue } from './question';
import {
  changeTransaction,
  completeTransaction,
  getTransactions,
  removeTransaction,
  type Transaction,
  type TransactionKind,
} from './store';
import { isAnswerAwaited } from './transact';

export interface Arrived {
  transaction: Transaction;
  tickets: string[];
}

/** Stops telling that the ticket is on its way. Returns whether the traveller has to check it. */
const giveUp = ({ id, progress, isAtBank }: Transaction) => {
  // Whoever has closed the payment sheet knows that. The next purchase will ask.
  if (progress === 'overdue' || progress === 'cancelled') return false;
  changeTransaction(id, { progress: 'overdue' });
  return progress === 'sent' || Boolean(isAtBank);
};

/**
 * Compares the open transactions with the lists of tickets, updates them, and returns those whose tickets have
 * arrived.
 */
export const settle = (
  kinds: readonly TransactionKind[],
  lists: TicketLists,
  hasAsked = false,
): Arrived[] => {
  const transactions = getTransactions().filter(one => kinds.includes(one.kind) && isExpected(one));
  const outcomes = outcomesOf(transactions, lists, { hasAsked });
  // An answer about a payment is more reliable than the lists. For an activation they are reliable enough.
  const awaited = transactions.filter(one => isAnswerAwaited(one) && !isActivation(one));
  const unclear: Transaction[] = [];
  const arrived = transactions.flatMap(transaction => {
    // Until the answer comes, a new ticket may also be that of an earlier purchase of the same product.
    if (awaited.some(({ kind, thing }) => kind === transaction.kind && thing === transaction.thing))
      return [];
    const outcome = outcomes.get(transaction.id)!;
    if (outcome.is === 'overdue' && giveUp(transaction)) unclear.push(transaction);
    if (outcome.is === 'past') removeTransaction(transaction.id);
    // Keeps the time at which it was sent: the ticket may have expired before the lists were read.
    if (outcome.is === 'confirmed') changeTransaction(transaction.id, { progress: 'confirmed' });
    if (outcome.is !== 'arrived') return [];
    completeTransaction(transaction, outcome.tickets);
    return [{ transaction, tickets: outcome.tickets }];
  });
  tellOverdue(...unclear);
  return arrived;
};
