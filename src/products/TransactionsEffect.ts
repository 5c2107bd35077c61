import { useEffect, useRef } from 'react';
import { isPaying } from '@/adyen/payAlone';
import { useActiveProductsQuery, useBoughtProductsQuery } from '@/backend/graphqlOperations';
import { getConfig } from '@/config/remoteConfig';
import { getActiveAndBoughtProductsPollingInterval } from '@/config/remoteConfigGetters';
import { useAppState } from '@/device/useAppState';
import { useInterval } from '@/shared/sharedHooks';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { keepPurchase } from '@/shop/keepPurchase';
import { settle, type Arrived } from '@/transactions/settle';
import {
  getTransactions,
  useTransactions,
  type Transaction,
  type TransactionKind,
} from '@/transactions/store';
import { askForLists, heldBoughtProducts, heldLists } from '@/transactions/ticketLists';

const kinds: TransactionKind[] = ['purchase', 'voucher', 'activation'];

const MAX_DELAY = 15 * 60_000;

/** An overdue ticket may still arrive, but not after hours. An activation is forgotten once the lists are loaded. */
const isAwaited = ({ kind, progress, at }: Transaction) =>
  kinds.includes(kind) && (progress !== 'overdue' || kind === 'activation' || Date.now() < at + MAX_DELAY);

/** Stores a purchase whose answer was lost, so that it wasn't stored then. */
const keep = ({ transaction: { kind, isNoted, orderId }, tickets }: Arrived) => {
  const ticket = heldBoughtProducts()?.find(({ id }) => id === tickets[0]);
  if (kind !== 'purchase' || isNoted || !ticket?.productInfo) return;
  const { productInfo: product, travellers } = ticket;
  keepPurchase({ product, amount: tickets.length, travellers: travellers ?? 1 }, { orderId });
};

/** While a ticket is expected, refreshes the lists, on any screen, and processes the result. */
export const TransactionsEffect = () => {
  const { length } = useTransactions();
  const isActive = useAppState() === 'active';
  const { data: bought } = useBoughtProductsQuery({ fetchPolicy: 'cache-only' });
  const { data: active } = useActiveProductsQuery({ fetchPolicy: 'cache-only' });

  useEffect(() => settle(kinds, heldLists()).forEach(keep), [bought, active]);

  const wasAwaiting = useRef(false);
  const look = useLatestCallback(async () => {
    const isAwaiting = getTransactions().some(isAwaited);
    // Once more after the last ticket has arrived, since another tab may have processed it first.
    if (!isActive || !(isAwaiting || wasAwaiting.current)) return;
    wasAwaiting.current = isAwaiting;
    const lists = await askForLists().catch(() => ({}));
    // An alert over the payment sheet would seem to be about that payment.
    settle(kinds, lists, !isPaying()).forEach(keep);
  });
  useEffect(() => void look(), [isActive, length, look]);
  useRetryOnReconnect(look);
  useInterval(() => void look(), getActiveAndBoughtProductsPollingInterval(getConfig()));
  return null;
};
