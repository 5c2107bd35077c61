import { isExpected, isOnItsWay } from '@/transactions/outcome';
import { getTransactions, seeTickets, useTransactions, type Transaction } from '@/transactions/store';

/** An order of joint tickets, from the start of its payment until its delivery to the wallet. */
export type Order = Transaction & { orderId: string };

const isOrder = (transaction: Transaction): transaction is Order =>
  transaction.kind === 'jointPurchase' && Boolean(transaction.orderId) && isExpected(transaction);

export const getOrders = () => getTransactions().filter(isOrder);
export const useOrders = () => useTransactions().filter(isOrder);

/** The orders that the traveller is told to wait for. */
export const usePendingOrders = () => useOrders().filter(isOnItsWay);

/** All joint tickets are on the screen. The partner doesn't tell which of them belong to an order. */
export const seeDeliveredOrders = () =>
  seeTickets(
    getTransactions().flatMap(({ kind, tickets = [] }) => (kind === 'jointPurchase' ? tickets : [])),
  );
