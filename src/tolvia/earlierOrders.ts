import { MMKVStorage } from '@/device/storage';
import { addTransaction, changeTransaction, type Progress } from '@/transactions/store';

/** The format in which earlier versions stored pending orders. */
interface EarlierOrder {
  transactionId: string;
  timestamp: string;
  quantity?: number;
  isSeen?: boolean;
}

const PENDING = 'tolvia-pending-order-ids';
const LATE = 'tolvia-late-order-ids';
const PAYING = 'tolvia-order-being-paid';

const read = (key: string): EarlierOrder[] => {
  try {
    const orders: unknown = JSON.parse(MMKVStorage.getString(key) ?? '[]');
    return Array.isArray(orders) ? orders : [];
  } catch {
    return [];
  }
};

const take = (order: EarlierOrder, progress: Progress) => {
  const { transactionId: orderId, timestamp, quantity, isSeen } = order;
  const id = addTransaction({ kind: 'jointPurchase', thing: orderId, count: quantity, orderId });
  changeTransaction(id, { at: Date.parse(timestamp) || Date.now(), progress, isSeen });
};

/** Migrates the orders to the account whose wallet is open, to which they must belong. */
export const takeOverEarlierOrders = () => {
  const [transactionId, quantity] = MMKVStorage.getString(PAYING)?.split('/') ?? [];
  if (transactionId) take({ transactionId, timestamp: '', quantity: Number(quantity) || 1 }, 'sent');
  read(PENDING).forEach(order => take(order, 'confirmed'));
  read(LATE).forEach(order => take(order, 'overdue'));
  [PENDING, LATE, PAYING].forEach(key => MMKVStorage.delete(key));
};

/** Runs a function that clears the storage, and keeps the paid orders. */
export const preservingEarlierOrders = (empty: () => void) => {
  const kept = [PENDING, LATE, PAYING].map(key => [key, MMKVStorage.getString(key)] as const);
  empty();
  for (const [key, text] of kept) if (text) MMKVStorage.set(key, text);
};
