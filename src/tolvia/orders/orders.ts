import { isExpected, isOnItsWay } from '@/transactions/outcome';
import { getTransactions, useTransactions, type Transaction } from '@/transactions/store';

/** An order of joint tickets, from the start of its payment until its delivery to the wallet. */
export type Order = Transaction & { orderId: string };

const isOrder = (transaction: Transaction): transaction is Order =>
  transaction.kind === 'jointPurchase' && Boolean(transaction.orderId) && isExpected(transaction);

export const getOrders = () => getTransactions().filter(isOrder);
export const useOrders = () => useTransactions().filter(isOrder);

/** The orders that the traveller is told to wait for. */
export const usePendingOrders = () => useOrders().filter(isOnItsWay);
