import { productsActions, productsSelectors } from '@/shop/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { pendingCount } from './prediction/pendingCount';
import { usePredictionCheck } from './prediction/usePredictionCheck';
import { useCachedActiveProducts } from './productsHooks';

/** Lets go of what stands for activated tickets as soon as the list shows them. */
export const ActiveProductsPredictionEffect = () => {
  const dispatch = useAppDispatch();
  const prediction = useAppSelector(productsSelectors.getActiveProductsPrediction);
  const { activeProducts, expiredProducts } = useCachedActiveProducts();
  // One that ran out meanwhile was still counted among the expected ones.
  const since = Date.parse(prediction?.lastActivatedTimestamp ?? '');
  const ended = expiredProducts.filter(({ validUntil }) => Date.parse(validUntil ?? '') > since);
  const listed = activeProducts.length + ended.length;

  const check = () => {
    if (!prediction) return;
    const { lastActivatedTimestamp, expectedActiveProducts: expected } = prediction;
    const activatingProductsCounter = pendingCount({ since: lastActivatedTimestamp, expected }, listed);
    if (!activatingProductsCounter) dispatch(productsActions.resetActiveProductsPrediction());
    else if (activatingProductsCounter !== prediction.activatingProductsCounter)
      dispatch(productsActions.setActiveProductsPrediction({ ...prediction, activatingProductsCounter }));
  };
  usePredictionCheck(check, prediction, listed);
  return null;
};
