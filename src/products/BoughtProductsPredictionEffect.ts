import { productsActions, productsSelectors } from '@/shop/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { pendingCount } from './prediction/pendingCount';
import { usePredictionCheck } from './prediction/usePredictionCheck';

/** Lets go of what stands for bought tickets as soon as the list shows them; without a list nothing is known. */
export const BoughtProductsPredictionEffect = () => {
  const dispatch = useAppDispatch();
  const prediction = useAppSelector(productsSelectors.getBoughtProductsPrediction);
  const boughtProducts = useAppSelector(productsSelectors.getBoughtProducts);

  const check = () => {
    if (!prediction || !boughtProducts) return;
    const { lastBoughtTimestamp: since, expectedBoughtProducts: expected } = prediction;
    const boughtProductsCounter = pendingCount({ since, expected }, boughtProducts.length);
    if (!boughtProductsCounter) dispatch(productsActions.resetBoughtProductsPrediction());
    else if (boughtProductsCounter !== prediction.boughtProductsCounter)
      dispatch(productsActions.setBoughtProductsPrediction({ ...prediction, boughtProductsCounter }));
  };
  usePredictionCheck(check, prediction, boughtProducts);
  return null;
};
