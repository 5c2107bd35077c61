import { addMinutes, isPast } from 'date-fns';
import { getConfig } from '@/config/remoteConfig';
import { getTolviaPendingOrderExpiryInMinutes } from '@/config/remoteConfigGetters';
import { logEvent } from '@/telemetry/analytics';
import { isOverdue } from '@/transactions/outcome';
import { changeTransaction, completeTransaction } from '@/transactions/store';
import { isAnswerAwaited } from '@/transactions/transact';
import { loadProductOfSuccessfulOrderIntoWallet } from '../sdk/TolviaSDK';
import { getOrders, type Order } from './orders';

/** The ids of orders that are being requested, since refreshes can overlap. */
const onTheirWay = new Set<string>();

const load = async (order: Order) => {
  const { orderId, count = 1 } = order;
  if (onTheirWay.has(orderId)) return;
  onTheirWay.add(orderId);
  try {
    await loadProductOfSuccessfulOrderIntoWallet(orderId);
    // The partner doesn't tell which tickets these are.
    completeTransaction(order, Array<string>(count).fill(orderId));
  } finally {
    onTheirWay.delete(orderId);
  }
};

/** A paid order has more time than one whose payment is unclear. */
const isLate = (order: Order) =>
  order.progress === 'confirmed'
    ? isPast(addMinutes(order.at, getTolviaPendingOrderExpiryInMinutes(getConfig())))
    : isOverdue(order);

const giveUp = ({ id, progress }: Order) => {
  // Whoever has closed the payment sheet knows that. The next purchase will ask.
  const isSeen = progress === 'cancelled';
  changeTransaction(id, { progress: 'overdue', isSeen });
  if (!isSeen) void logEvent('TOLVIA_PENDING_ORDER_EXPIRED');
};

/**
 * Has paid orders delivered to the wallet, which also shows whether they were paid. Each order is requested once more
 * after its time is over, since the app may have been closed; a late order is still requested, but less often.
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
