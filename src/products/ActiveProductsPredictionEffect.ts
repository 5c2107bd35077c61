import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { stillAwaited } from './prediction/stillAwaited';
import { usePredictionCheck } from './prediction/usePredictionCheck';
import { useTotalActiveTickets } from './productsHooks';
import { productsActions, productsSelectors } from './store';

/** Lets go of what stands for activated tickets as soon as the list shows them. */
export const ActiveProductsPredictionEffect = () => {
  const dispatch = useAppDispatch();
  const prediction = useAppSelector(productsSelectors.getActiveProductsPrediction);
  const listed = useTotalActiveTickets();

  const check = () => {
    if (!prediction) return;
    const { lastActivatedTimestamp: since, expectedActiveProducts: expected } = prediction;
    const activatingProductsCounter = stillAwaited({ since, expected }, listed);
    if (!activatingProductsCounter) dispatch(productsActions.resetActiveProductsPrediction());
    else if (activatingProductsCounter !== prediction.activatingProductsCounter)
      dispatch(productsActions.setActiveProductsPrediction({ ...prediction, activatingProductsCounter }));
  };
  usePredictionCheck(check, prediction, listed);
  return null;
};
