import { useEffect } from 'react';
import { useActiveProductsQuery, useBoughtProductsQuery } from '@/backend/graphqlOperations';
import { getConfig } from '@/config/remoteConfig';
import { getActiveAndBoughtProductsPollingInterval } from '@/config/remoteConfigGetters';
import { useAppState } from '@/device/useAppState';
import { useInterval } from '@/shared/sharedHooks';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { keepPurchase } from '@/shop/keepPurchase';
import { settle, type Arrived } from '@/transactions/settle';
import { useTransactions, type TransactionKind } from '@/transactions/store';
import { askForLists, heldLists } from '@/transactions/ticketLists';

const kinds: TransactionKind[] = ['purchase', 'voucher', 'activation'];

/** Asks for the lists while a ticket is on its way, whichever screen is shown, and sees what they tell of it. */
export const TransactionsEffect = () => {
  const isAwaiting = useTransactions().some(
    ({ kind, progress }) => kinds.includes(kind) && progress !== 'overdue',
  );
  const isActive = useAppState() === 'active';
  const bought = useBoughtProductsQuery({ fetchPolicy: 'cache-only' }).data?.boughtProducts;
  const active = useActiveProductsQuery({ fetchPolicy: 'cache-only' }).data?.activeProducts;

  /** No answer has said so, thus nobody has taken note of it yet. */
  const keep = ({ transaction, tickets }: Arrived) => {
    const { kind, progress, orderId } = transaction;
    const { productInfo, travellers } = bought?.find(({ id }) => id === tickets[0]) ?? {};
    if (kind !== 'purchase' || progress === 'confirmed' || !productInfo) return;
    keepPurchase(
      { product: productInfo, amount: tickets.length, travellers: travellers ?? 1 },
      { id: orderId },
    );
  };
  const compare = useLatestCallback((isFresh?: boolean) => settle(kinds, heldLists(), isFresh).forEach(keep));
  useEffect(() => compare(), [bought, active, compare]);

  const look = useLatestCallback(async () => {
    if (!isAwaiting || !isActive) return;
    // Without an answer nothing is known, and the next try comes by itself.
    if (await askForLists().catch(() => undefined)) compare(true);
  });
  useEffect(() => void look(), [isActive, look]);
  useInterval(() => void look(), getActiveAndBoughtProductsPollingInterval(getConfig()));
  return null;
};
