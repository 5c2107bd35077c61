import { formatISO } from 'date-fns';
import { dispatch, getState } from '@/store/storeRef';
import { productsActions, productsSelectors } from './store';

/** Tickets that are paid for, until the server lists them. */
const updateBoughtProductsPrediction = (count: number) => {
  const { boughtProductsCounter: awaited = 0 } =
    productsSelectors.getBoughtProductsPrediction(getState()) ?? {};
  const boughtProductsCounter = awaited + count;
  const listed = productsSelectors.getBoughtProducts(getState())?.length ?? 0;
  dispatch(
    productsActions.setBoughtProductsPrediction({
      lastBoughtTimestamp: formatISO(new Date()),
      boughtProductsCounter,
      expectedBoughtProducts: listed + boughtProductsCounter,
    }),
  );
};

export const useBoughtProductsPrediction = () => ({ updateBoughtProductsPrediction });
