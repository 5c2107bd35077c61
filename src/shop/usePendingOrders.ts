import { formatISO } from 'date-fns';
import { useSyncExternalStore } from 'react';
import { MMKVStorage } from '@/device/storage';
import { getTransactions, preservingTransactions, removeTransaction } from '@/transactions/store';

/** A ticket that holds with several companies: paid for, but not in its wallet yet. */
export interface TolviaPendingOrder {
  type: 'TolviaPendingOrder';
  transactionId: string;
  timestamp: string;
  /** How many places in the wallet it will take. */
  quantity?: number;
}

/** It should have come long ago. It may still do so, but its buyer has to know. */
export interface LateOrder extends TolviaPendingOrder {
  isSeen?: boolean;
}

const listeners = new Set<() => void>();
const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

const keptUnder = <Order extends TolviaPendingOrder>(key: string) => {
  let last: { text?: string; orders: Order[] } = { orders: [] };
  /** The same list for as long as the same is stored. */
  const read = () => {
    const text = MMKVStorage.getString(key);
    if (text === last.text) return last.orders;
    let orders: unknown;
    try {
      orders = JSON.parse(text ?? '[]');
    } catch {
      // Then nothing can be told of it.
    }
    last = { text, orders: Array.isArray(orders) ? orders : [] };
    return last.orders;
  };
  const write = (orders: Order[]) => {
    MMKVStorage.set(key, JSON.stringify(orders));
    listeners.forEach(listener => listener());
  };
  return { read, write };
};

const PENDING = 'tolvia-pending-order-ids';
const LATE = 'tolvia-late-order-ids';
const pending = keptUnder<TolviaPendingOrder>(PENDING);
const late = keptUnder<LateOrder>(LATE);

const jointPurchases = () => getTransactions().filter(({ kind }) => kind === 'jointPurchase');

const without = <Order extends TolviaPendingOrder>(orders: Order[], transactionId: string) =>
  orders.filter(order => order.transactionId !== transactionId);

export const addTransactionId = (transactionId: string, quantity?: number) =>
  pending.write([
    ...without(pending.read(), transactionId),
    { type: 'TolviaPendingOrder', transactionId, timestamp: formatISO(new Date()), quantity },
  ]);

export const removeTransactionId = (transactionId: string) => {
  pending.write(without(pending.read(), transactionId));
  jointPurchases()
    .filter(({ orderId }) => orderId === transactionId)
    .forEach(({ id }) => removeTransaction(id));
};

/** The traveller hears of it, and nobody waits for it any longer. */
export const countAsLate = (order: TolviaPendingOrder) => {
  late.write([...without(late.read(), order.transactionId), order]);
  removeTransactionId(order.transactionId);
};
export const forgetLateOrder = (transactionId: string) => late.write(without(late.read(), transactionId));
export const markLateOrderAsSeen = (transactionId: string) =>
  late.write(
    late.read().map(order => (order.transactionId === transactionId ? { ...order, isSeen: true } : order)),
  );

/** At the start of the app: a payment that was cut off may have gone through, so its ticket is waited for. */
export const resumeInterruptedPayment = () => {
  const known = pending.read().map(({ transactionId }) => transactionId);
  for (const { progress, orderId, count } of jointPurchases())
    if (progress === 'sent' && orderId && !known.includes(orderId)) addTransactionId(orderId, count);
};

/** Does something that empties the store. What was paid for is still known afterwards. */
export const preservingOrders = (empty: () => void) => {
  const kept = [PENDING, LATE].map(key => [key, MMKVStorage.getString(key)] as const);
  preservingTransactions(empty);
  for (const [key, text] of kept) if (text) MMKVStorage.set(key, text);
};

export const getPendingOrders = pending.read;
export const getLateOrders = late.read;

export const usePendingOrders = () => ({
  pendingOrders: useSyncExternalStore(listen, pending.read, pending.read),
  lateOrders: useSyncExternalStore(listen, late.read, late.read),
  addTransactionId,
  removeTransactionId,
});
