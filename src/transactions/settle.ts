import { isActivation, outcomesOf, type TicketLists } from './outcome';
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

/** Returns whether the traveller has to be told. */
const giveUp = ({ id, progress, isAtBank }: Transaction) => {
  if (progress === 'overdue') return false;
  // If the payment sheet was cancelled and no ticket has appeared, nothing was paid. A confirmed transaction needs no
  // check either, unless the bank still had to confirm.
  if (progress === 'cancelled' || (progress === 'confirmed' && !isAtBank)) {
    removeTransaction(id);
    return false;
  }
  changeTransaction(id, { progress: 'overdue' });
  return true;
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
  const transactions = getTransactions().filter(({ kind }) => kinds.includes(kind));
  const outcomes = outcomesOf(transactions, lists, { hasAsked });
  // An answer about a payment is more reliable than the lists. For an activation they are reliable enough.
  const awaited = transactions.filter(one => isAnswerAwaited(one) && !isActivation(one));
  const unclear: TransactionKind[] = [];
  const arrived = transactions.flatMap(transaction => {
    // Until the answer comes, a new ticket may also be that of an earlier purchase of the same product.
    if (awaited.some(({ kind, thing }) => kind === transaction.kind && thing === transaction.thing))
      return [];
    const outcome = outcomes.get(transaction.id)!;
    if (outcome.is === 'overdue' && giveUp(transaction)) unclear.push(transaction.kind);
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
