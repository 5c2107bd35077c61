import { productsActions, productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { useTransactions } from '@/transactions/store';
import { awaitedTickets } from './prediction/awaitedTickets';
import { usePrediction } from './prediction/usePrediction';
import { useTotalActiveTickets } from './productsHooks';

const actions = {
  set: productsActions.setActiveProductsPrediction,
  reset: productsActions.resetActiveProductsPrediction,
};

/** Adds placeholders for activated tickets until the server lists them. */
export const ActiveProductsPredictionEffect = () => {
  const awaited = awaitedTickets(useTransactions(), ['activation']);
  const listed = useTotalActiveTickets();
  const next = awaited && {
    lastActivatedTimestamp: awaited.since,
    activatingProductsCounter: awaited.count,
    expectedActiveProducts: listed + awaited.count,
  };
  usePrediction(useAppSelector(productsSelectors.getActiveProductsPrediction), next, actions);
  return null;
};
