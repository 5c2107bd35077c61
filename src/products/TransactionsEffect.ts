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
import { isExpected, isTimeToLook } from '@/transactions/outcome';
import { settle, type Arrived } from '@/transactions/settle';
import {
  getTransactions,
  useTransactions,
  type Transaction,
  type TransactionKind,
} from '@/transactions/store';
import { askForLists, heldBoughtProducts, heldLists } from '@/transactions/ticketLists';

const kinds: TransactionKind[] = ['purchase', 'voucher', 'activation'];
const expectedOf = (transactions: readonly Transaction[]) =>
  transactions.filter(one => kinds.includes(one.kind) && isExpected(one));

/** Stores a purchase whose answer was lost, so that it wasn't stored then. */
const keep = ({ transaction: { kind, isNoted, orderId }, tickets }: Arrived) => {
  const ticket = heldBoughtProducts()?.find(({ id }) => id === tickets[0]);
  if (kind !== 'purchase' || isNoted || !ticket?.productInfo) return;
  const { productInfo: product, travellers } = ticket;
  keepPurchase({ product, amount: tickets.length, travellers: travellers ?? 1 }, { orderId });
};

/** While a ticket is expected, refreshes the lists, on any screen, and processes the result. */
export const TransactionsEffect = () => {
  const { length } = expectedOf(useTransactions());
  const isActive = useAppState() === 'active';
  const { data: bought } = useBoughtProductsQuery({ fetchPolicy: 'cache-only' });
  const { data: active } = useActiveProductsQuery({ fetchPolicy: 'cache-only' });

  useEffect(() => settle(kinds, heldLists()).forEach(keep), [bought, active]);

  const wasAwaiting = useRef(false);
  const times = useRef({ openedAt: 0, lookedAt: 0 });
  useEffect(() => {
    if (isActive) times.current.openedAt = Date.now();
  }, [isActive]);
  const look = useLatestCallback(async () => {
    const isAwaiting = expectedOf(getTransactions()).length > 0;
    // Once more after the last ticket has arrived, since another tab may have processed it first.
    if (!isActive || !(isAwaiting || wasAwaiting.current)) return;
    wasAwaiting.current = isAwaiting;
    times.current.lookedAt = Date.now();
    const lists = await askForLists().catch(() => ({}));
    // An alert over the payment sheet would seem to be about that payment.
    settle(kinds, lists, !isPaying()).forEach(keep);
  });
  useEffect(() => void look(), [isActive, length, look]);
  useRetryOnReconnect(look);
  useInterval(() => {
    if (isTimeToLook(expectedOf(getTransactions()), times.current)) void look();
  }, getActiveAndBoughtProductsPollingInterval(getConfig()));
  return null;
};
