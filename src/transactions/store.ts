import { useSyncExternalStore } from 'react';
import { getAuth0Id, useAuth0Id } from '@/account/keychain';
import { onOtherPage, tellOtherPages } from '@/device/otherPages';
import { MMKVStorage } from '@/device/storage';
import { randomUUID } from '@/utils/uuid';
import { createListeners } from '@/utils/createListeners';

export type TransactionKind = 'purchase' | 'voucher' | 'activation' | 'jointPurchase' | 'jointValidation';

/**
 * `sent`: the request was sent, but its result is unknown. `confirmed`: the server has confirmed it. `cancelled`: the
 * traveller has closed the payment sheet, but the bank may still carry out the payment. `overdue`: the result should
 * have appeared in the lists by now. `arrived`: the lists show all its tickets, but the traveller doesn't know that yet.
 */
export type Progress = 'sent' | 'confirmed' | 'cancelled' | 'overdue' | 'arrived';

/** Anything that costs money or uses up a ride or code. */
export interface TransactionRequest {
  kind: TransactionKind;
  /** The id of a product, a voucher (never its code), a bought ticket or an order. */
  thing: string;
  /** The number of expected tickets. */
  count?: number;
  /** The number of travellers per ticket. */
  travellers?: number;
  /** The type of the expected tickets, if known. */
  productId?: string;
}

/** The state before the request was sent. */
export interface Held {
  /** The ids of the tickets in the list in which the new ones will appear; undefined if it was unknown. */
  before?: string[];
  /** For an activation: the rides left on the ticket. */
  ridesLeft?: number;
  /** The order's id on the server. */
  orderId?: string;
}

export interface Transaction extends TransactionRequest, Held {
  id: string;
  accountId: string;
  /** When it was sent or last answered, in milliseconds. */
  at: number;
  progress: Progress;
  /** The ids of those of its tickets that have arrived; `count` is the number of the others. */
  tickets?: readonly string[];
  /** The bank still has to confirm, which may take longer. */
  isAtBank?: boolean;
  /** The caller has received the answer and stored its result. */
  isNoted?: boolean;
  /** The traveller was told that it is overdue. */
  isSeen?: boolean;
}

const KEY = 'transactions';
export const DAY = 24 * 60 * 60_000;
/** Joint tickets can be delivered weeks later. */
const memoryOf = ({ kind }: Transaction) => (kind === 'jointPurchase' ? 30 * DAY : DAY);

export const isPurchase = ({ kind }: Pick<Transaction, 'kind'>) =>
  kind === 'purchase' || kind === 'jointPurchase';

/** Whether the traveller was told that it was successful, and not later that the bank hasn't paid in time. */
export const isKnownSuccess = ({ isNoted = false, isAtBank, progress }: Transaction) =>
  isNoted && !(isAtBank && progress === 'overdue');

/** The tickets that the traveller has seen since the app was started. */
const seenTickets = new Set<string>();
/** Without an answer, the traveller only knows of a purchase by its tickets. */
const isKnown = ({ isNoted, tickets = [] }: Transaction) =>
  isNoted || tickets.every(id => seenTickets.has(id));
const isOver = (transaction: Transaction) =>
  transaction.progress === 'arrived' && (!isPurchase(transaction) || isKnown(transaction));

const isRemembered = (transaction: Transaction) =>
  transaction.at > Date.now() - memoryOf(transaction) && !isOver(transaction);

const listeners = createListeners();
const listen = (listener: () => void) => {
  const stops = [listeners.add(listener), onOtherPage(KEY, listener)];
  return () => stops.forEach(stop => stop());
};

let last: { text?: string; transactions: readonly Transaction[] } = { transactions: [] };

/**
 * Read from the storage each time, since another tab may have written to it. Returns the same array for the same
 * text.
 */
const readAll = () => {
  const text = MMKVStorage.getString(KEY);
  if (text === last.text) return last.transactions;
  let transactions: unknown;
  try {
    transactions = JSON.parse(text ?? '[]');
  } catch {
    // Damaged data is ignored.
  }
  last = { text, transactions: Array.isArray(transactions) ? transactions : [] };
  return last.transactions;
};

/** Saves synchronously, since the app may be closed at any moment. Removes old transactions. */
const writeAll = (transactions: readonly Transaction[]) => {
  MMKVStorage.set(KEY, JSON.stringify(transactions.filter(isRemembered)));
  listeners.call();
  tellOtherPages(KEY);
};

const ownedBy =
  (accountId = '') =>
  (transaction: Transaction) =>
    transaction.accountId === accountId && isRemembered(transaction);

/** The transactions of the current account, oldest first. */
export const getTransactions = () => readAll().filter(ownedBy(getAuth0Id()));

export const useTransactions = () => {
  const accountId = useAuth0Id();
  return useSyncExternalStore(listen, readAll, readAll).filter(ownedBy(accountId));
};

/** Must be called right before the request is sent. */
export const addTransaction = (request: TransactionRequest & Held) => {
  const id = randomUUID();
  const accountId = getAuth0Id() ?? '';
  writeAll([...readAll(), { ...request, id, accountId, at: Date.now(), progress: 'sent' }]);
  return id;
};

/** What has arrived stays so, though its answer comes later. */
export const changeTransaction = (id: string, changes: Partial<Transaction>) =>
  writeAll(
    readAll().map(transaction =>
      transaction.id === id && transaction.progress !== 'arrived'
        ? { ...transaction, ...changes }
        : transaction,
    ),
  );

export const removeTransaction = (id: string) =>
  writeAll(readAll().filter(transaction => transaction.id !== id));

/** These tickets are the result, or a part of it. They can't be the result of another transaction. */
export const completeTransaction = ({ id }: Transaction, arrived: readonly string[]) =>
  writeAll(
    readAll().map(one => {
      const other = { ...one, before: one.before && [...one.before, ...arrived] };
      if (one.id !== id) return other;
      const count = (one.count ?? 1) - arrived.length;
      const tickets = [...(one.tickets ?? []), ...arrived];
      if (count > 0) return { ...other, count, tickets };
      return { ...other, count, tickets, progress: 'arrived', isNoted: isKnownSuccess(one) };
    }),
  );

/** These tickets are on the screen, or the traveller was told to look at them. */
export const seeTickets = (tickets: readonly string[]) => {
  tickets.forEach(id => seenTickets.add(id));
  if (readAll().some(isOver)) writeAll(readAll());
};

/** Runs a function that clears the storage, and keeps the transactions. */
export const preservingTransactions = (empty: () => void) => {
  const text = MMKVStorage.getString(KEY);
  empty();
  if (text) MMKVStorage.set(KEY, text);
};
