import { formatISO } from 'date-fns';
import { useSyncExternalStore } from 'react';
import { MMKVStorage } from '@/device/storage';

/** A ticket that holds with several companies: paid for, but not in its wallet yet. */
export interface TolviaPendingOrder {
  type: 'TolviaPendingOrder';
  transactionId: string;
  timestamp: string;
}

const KEY = 'tolvia-pending-order-ids';
const listeners = new Set<() => void>();

let read: { text?: string; orders: TolviaPendingOrder[] } = { orders: [] };

/** The same list for as long as the same is stored. */
const stored = () => {
  const text = MMKVStorage.getString(KEY);
  if (text === read.text) return read.orders;
  let orders: unknown;
  try {
    orders = JSON.parse(text ?? '[]');
  } catch {
    // Then nothing can be told of it.
  }
  read = { text, orders: Array.isArray(orders) ? orders : [] };
  return read.orders;
};

const store = (orders: TolviaPendingOrder[]) => {
  MMKVStorage.set(KEY, JSON.stringify(orders));
  listeners.forEach(listener => listener());
};

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const addTransactionId = (transactionId: string) =>
  store([...stored(), { type: 'TolviaPendingOrder', transactionId, timestamp: formatISO(new Date()) }]);

export const removeTransactionId = (transactionId: string) =>
  store(stored().filter(order => order.transactionId !== transactionId));

export const usePendingOrders = () => ({
  pendingOrders: useSyncExternalStore(listen, stored, stored),
  addTransactionId,
  removeTransactionId,
});
