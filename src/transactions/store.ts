import { useSyncExternalStore } from 'react';
import { getAuth0Id, useAuth0Id } from '@/account/keychain';
import { onOtherPage, tellOtherPages } from '@/device/otherPages';
import { MMKVStorage } from '@/device/storage';
import { randomUUID } from '@/utils/uuid';
import { createListeners } from '@/utils/createListeners';

export type TransactionKind = 'purchase' | 'voucher' | 'activation' | 'jointPurchase' | 'jointValidation';

/**
 * `sent`: the request that costs went out, and nobody knows what became of it. `confirmed`: the company has said yes.
 * `cancelled`: the traveller closed the payment sheet, after the bank had been asked. `overdue`: it should have shown in the
 * lists by now.
 */
export type Progress = 'sent' | 'confirmed' | 'cancelled' | 'overdue';

/** What a traveller wants that costs something. */
export interface TransactionRequest {
  kind: TransactionKind;
  /** A product's id, a voucher's (never its code), that of a bought ticket, or of an order. */
  thing: string;
  /** How many tickets come of it. */
  count?: number;
  /** Of what kind they are, where that is known. */
  productId?: string;
}

/** What the lists held when it was sent. */
export interface Held {
  /** The tickets where the new ones will come. Missing when nobody knew. */
  before?: string[];
  /** On the bought ticket that is activated. */
  ridesLeft?: number;
  /** How the company calls what was ordered. */
  orderId?: string;
}

export interface Transaction extends TransactionRequest, Held {
  id: string;
  accountId: string;
  /** When the last thing became known of it, in milliseconds. */
  at: number;
  progress: Progress;
  /** Its bank may take longer than the company. */
  isAtBank?: boolean;
  /** Whoever began it has had the answer, and taken note of what it brings. */
  isNoted?: boolean;
  /** The traveller has read that it is overdue. */
  isSeen?: boolean;
}

const KEY = 'transactions';
const DAY = 24 * 60 * 60_000;
/** The companies of a joint ticket may hand it over weeks later. */
const memoryOf = ({ kind }: Transaction) => (kind === 'jointPurchase' ? 30 * DAY : DAY);

const listeners = createListeners();
const listen = (listener: () => void) => {
  const stops = [listeners.add(listener), onOtherPage(KEY, listener)];
  return () => stops.forEach(stop => stop());
};

let last: { text?: string; transactions: readonly Transaction[] } = { transactions: [] };

/** Read from the disk each time: another page of the browser may have written. The same text gives the same list. */
const readAll = () => {
  const text = MMKVStorage.getString(KEY);
  if (text === last.text) return last.transactions;
  let transactions: unknown;
  try {
    transactions = JSON.parse(text ?? '[]');
  } catch {
    // Then nothing can be told of it.
  }
  last = { text, transactions: Array.isArray(transactions) ? transactions : [] };
  return last.transactions;
};

/** On the disk when it returns: the app may end at any moment. What nobody asks about any more goes. */
const writeAll = (transactions: readonly Transaction[]) => {
  const kept = transactions.filter(transaction => transaction.at > Date.now() - memoryOf(transaction));
  MMKVStorage.set(KEY, JSON.stringify(kept));
  listeners.call();
  tellOtherPages(KEY);
};

const ownedBy =
  (accountId = '') =>
  (transaction: Transaction) =>
    transaction.accountId === accountId;

/** Those of the account that is signed in, the oldest first. */
export const getTransactions = () => readAll().filter(ownedBy(getAuth0Id()));

export const useTransactions = () => {
  const accountId = useAuth0Id();
  return useSyncExternalStore(listen, readAll, readAll).filter(ownedBy(accountId));
};

/** To be called before the request that costs goes out. */
export const addTransaction = (request: TransactionRequest & Held) => {
  const id = randomUUID();
  const accountId = getAuth0Id() ?? '';
  writeAll([...readAll(), { ...request, id, accountId, at: Date.now(), progress: 'sent' }]);
  return id;
};

export const changeTransaction = (id: string, changes: Partial<Transaction>) =>
  writeAll(
    readAll().map(transaction => (transaction.id === id ? { ...transaction, ...changes } : transaction)),
  );

export const removeTransaction = (id: string) =>
  writeAll(readAll().filter(transaction => transaction.id !== id));

/** It has brought these tickets, perhaps not all yet: no other one can count them as its own. */
export const completeTransaction = ({ id, count = 1 }: Transaction, tickets: readonly string[]) =>
  writeAll(
    readAll().flatMap(other => {
      const missing = count - tickets.length;
      const known = other.before && { ...other, before: [...other.before, ...tickets] };
      if (other.id !== id) return known ?? other;
      return missing > 0 ? { ...other, ...known, count: missing } : [];
    }),
  );

/** Does something that empties the store. What costs something is still known afterwards. */
export const preservingTransactions = (empty: () => void) => {
  const text = MMKVStorage.getString(KEY);
  empty();
  if (text) MMKVStorage.set(KEY, text);
};
