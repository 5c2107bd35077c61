import { useEffect, useRef } from 'react';
import { useActiveProductsQuery, useBoughtProductsQuery } from '@/backend/graphqlOperations';
import { isNetworkError } from '@/backend/isNetworkError';
import { getConfig } from '@/config/remoteConfig';
import { getActiveAndBoughtProductsPollingInterval } from '@/config/remoteConfigGetters';
import { useAppState } from '@/device/useAppState';
import { useInterval } from '@/shared/sharedHooks';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { keepPurchase } from '@/shop/keepPurchase';
import { settle, type Arrived } from '@/transactions/settle';
import { useTransactions, type TransactionKind } from '@/transactions/store';
import { askForLists, heldBoughtProducts, heldLists } from '@/transactions/ticketLists';

const kinds: TransactionKind[] = ['purchase', 'voucher', 'activation'];

/** Stores a purchase whose answer was lost, so that it wasn't stored then. */
const keep = ({ transaction: { kind, isNoted, orderId }, tickets }: Arrived) => {
  const ticket = heldBoughtProducts()?.find(({ id }) => id === tickets[0]);
  if (kind !== 'purchase' || isNoted || !ticket?.productInfo) return;
  const { productInfo: product, travellers } = ticket;
  keepPurchase({ product, amount: tickets.length, travellers: travellers ?? 1 }, { orderId });
};

/** While a ticket is expected, refreshes the lists, on any screen, and processes the result. */
export const TransactionsEffect = () => {
  const isAwaiting = useTransactions().some(
    ({ kind, progress }) => kinds.includes(kind) && progress !== 'overdue',
  );
  const isActive = useAppState() === 'active';
  const { data: bought } = useBoughtProductsQuery({ fetchPolicy: 'cache-only' });
  const { data: active } = useActiveProductsQuery({ fetchPolicy: 'cache-only' });

  const compare = useLatestCallback((hasAsked?: boolean) =>
    settle(kinds, heldLists(), hasAsked).forEach(keep),
  );
  useEffect(() => compare(), [bought, active, compare]);

  const wasAwaiting = useRef(false);
  const look = useLatestCallback(async () => {
    // Once more after the last ticket has arrived, since another tab may have processed it first.
    if (!isActive || !(isAwaiting || wasAwaiting.current)) return;
    wasAwaiting.current = isAwaiting;
    const failures = await askForLists();
    // Without an answer nothing counts as overdue yet.
    compare(!failures.some(isNetworkError));
  });
  useEffect(() => void look(), [isActive, isAwaiting, look]);
  useRetryOnReconnect(look);
  useInterval(() => void look(), getActiveAndBoughtProductsPollingInterval(getConfig()));
  return null;
};
