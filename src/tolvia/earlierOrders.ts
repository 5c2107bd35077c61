import { MMKVStorage } from '@/device/storage';
import { addTransaction, changeTransaction, type Progress } from '@/transactions/store';

/** As earlier versions kept the orders that they waited for. */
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

/** Takes them over for the traveller whose wallet is open: nobody else's can they be. */
export const takeOverEarlierOrders = () => {
  const [transactionId, quantity] = MMKVStorage.getString(PAYING)?.split('/') ?? [];
  if (transactionId) take({ transactionId, timestamp: '', quantity: Number(quantity) || 1 }, 'sent');
  read(PENDING).forEach(order => take(order, 'confirmed'));
  read(LATE).forEach(order => take(order, 'overdue'));
  [PENDING, LATE, PAYING].forEach(key => MMKVStorage.delete(key));
};

/** Does something that empties the store. What was paid for is still known afterwards. */
export const preservingEarlierOrders = (empty: () => void) => {
  const kept = [PENDING, LATE, PAYING].map(key => [key, MMKVStorage.getString(key)] as const);
  empty();
  for (const [key, text] of kept) if (text) MMKVStorage.set(key, text);
};
