import { addMinutes, isPast, subDays } from 'date-fns';
import { getConfig } from '@/config/remoteConfig';
import { getTolviaPendingOrderExpiryInMinutes } from '@/config/remoteConfigGetters';
import {
  countAsLate,
  forgetLateOrder,
  getLateOrders,
  getPendingOrders,
  removeTransactionId,
  type TolviaPendingOrder,
} from '@/shop/usePendingOrders';
import { logEvent } from '@/telemetry/analytics';
import { loadProductOfSuccessfulOrderIntoWallet } from '../sdk/TolviaSDK';

/** Refreshes overlap: what is on its way is not asked for again. */
const onTheirWay = new Set<string>();

const load = async ({ transactionId }: TolviaPendingOrder, onLoaded: (transactionId: string) => void) => {
  if (onTheirWay.has(transactionId)) return;
  onTheirWay.add(transactionId);
  try {
    await loadProductOfSuccessfulOrderIntoWallet(transactionId);
    onLoaded(transactionId);
  } finally {
    onTheirWay.delete(transactionId);
  }
};

const isExpired = ({ timestamp }: TolviaPendingOrder) =>
  isPast(addMinutes(timestamp, getTolviaPendingOrderExpiryInMinutes(getConfig())));

/** After that, nobody expects it to come by itself. */
const MEMORY_IN_DAYS = 30;

/** A late order still comes when it can, at a quieter pace. */
const syncLateOrder = async (order: TolviaPendingOrder) => {
  if (new Date(order.timestamp) < subDays(new Date(), MEMORY_IN_DAYS)) forgetLateOrder(order.transactionId);
  else await load(order, forgetLateOrder).catch(() => undefined);
};

/**
 * Puts what was paid for into the wallet. The last attempt comes after the time for it is over: the app may have been
 * closed until then.
 */
export const syncPendingOrders = async () => {
  const attempts = getPendingOrders().map(async order => {
    try {
      await load(order, removeTransactionId);
    } catch {
      if (!isExpired(order)) throw new Error(`Error syncing loaded tariffs ${order.transactionId}`);
      countAsLate(order);
      void logEvent('TOLVIA_PENDING_ORDER_EXPIRED');
    }
  });
  const late = getPendingOrders().length ? [] : getLateOrders().map(syncLateOrder);
  const outcomes = await Promise.allSettled([...attempts, ...late]);
  const failed = outcomes.find(outcome => outcome.status === 'rejected');
  if (failed) throw failed.reason;
};
