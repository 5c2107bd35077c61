import { addMinutes, isPast } from 'date-fns';
import { getConfig } from '@/config/remoteConfig';
import { getTolviaPendingOrderExpiryInMinutes } from '@/config/remoteConfigGetters';
import { logEvent } from '@/telemetry/analytics';
import { isOverdue } from '@/transactions/outcome';
import { changeTransaction, removeTransaction } from '@/transactions/store';
import { isAnswerAwaited } from '@/transactions/transact';
import { loadProductOfSuccessfulOrderIntoWallet } from '../sdk/TolviaSDK';
import { getOrders, type Order } from './orders';

/** Refreshes overlap: what is on its way is not asked for again. */
const onTheirWay = new Set<string>();

const load = async ({ id, orderId }: Order) => {
  if (onTheirWay.has(orderId)) return;
  onTheirWay.add(orderId);
  try {
    await loadProductOfSuccessfulOrderIntoWallet(orderId);
    removeTransaction(id);
  } finally {
    onTheirWay.delete(orderId);
  }
};

/** What is paid for has its time; an answer that was lost is known sooner. */
const isLate = (order: Order) =>
  order.progress === 'confirmed'
    ? isPast(addMinutes(order.at, getTolviaPendingOrderExpiryInMinutes(getConfig())))
    : isOverdue(order);

const giveUp = ({ id, progress }: Order) => {
  // The payment sheet was closed in time.
  if (progress === 'cancelled') {
    removeTransaction(id);
    return;
  }
  changeTransaction(id, { progress: 'overdue' });
  void logEvent('TOLVIA_PENDING_ORDER_EXPIRED');
};

/**
 * Puts what was paid for into the wallet, which alone can tell that it was. The last attempt comes after the time for it
 * is over: the app may have been closed until then. A late order still comes when it can, at a quieter pace.
 */
export const syncPendingOrders = async () => {
  const orders = getOrders().filter(order => !isAnswerAwaited(order));
  const awaited = orders.filter(({ progress }) => progress !== 'overdue');
  if (!awaited.length) await Promise.allSettled(orders.map(load));
  const attempts = awaited.map(async order => {
    try {
      await load(order);
    } catch {
      if (!isLate(order)) throw new Error(`Error syncing loaded tariffs ${order.orderId}`);
      giveUp(order);
    }
  });
  const outcomes = await Promise.allSettled(attempts);
  const failed = outcomes.find(outcome => outcome.status === 'rejected');
  if (failed) throw failed.reason;
};
