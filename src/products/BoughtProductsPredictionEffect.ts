import { productsActions, productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { useTransactions } from '@/transactions/store';
import { awaitedTickets } from './prediction/awaitedTickets';
import { usePrediction } from './prediction/usePrediction';

const actions = {
  set: productsActions.setBoughtProductsPrediction,
  reset: productsActions.resetBoughtProductsPrediction,
};

/** Adds placeholders for bought tickets until the server lists them. */
export const BoughtProductsPredictionEffect = () => {
  const awaited = awaitedTickets(useTransactions(), ['purchase', 'voucher']);
  const listed = useAppSelector(productsSelectors.getBoughtProducts)?.length ?? 0;
  const next = awaited && {
    lastBoughtTimestamp: awaited.since,
    boughtProductsCounter: awaited.count,
    expectedBoughtProducts: listed + awaited.count,
  };
  usePrediction(useAppSelector(productsSelectors.getBoughtProductsPrediction), next, actions);
  return null;
};
