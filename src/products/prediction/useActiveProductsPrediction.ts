import { formatISO } from 'date-fns';
import { productsActions, productsSelectors } from '@/shop/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { wait } from '@/utils/wait';
import { useTotalActiveTickets } from '../productsHooks';

/** Records an activation, until the server lists the new ticket. */
export const useActiveProductsPrediction = () => {
  const dispatch = useAppDispatch();
  const prediction = useAppSelector(productsSelectors.getActiveProductsPrediction);
  const count = useTotalActiveTickets();

  /**
   * Counts on from what was known when the caller took the function, before the activation: after the wait the new
   * ticket may be among the active ones already, and would be awaited a second time.
   */
  const updateActiveProductsPrediction = async (delay: number) => {
    await wait(delay);
    const activatingProductsCounter = (prediction?.activatingProductsCounter ?? 0) + 1;
    dispatch(
      productsActions.setActiveProductsPrediction({
        lastActivatedTimestamp: formatISO(new Date()),
        activatingProductsCounter,
        expectedActiveProducts: count + activatingProductsCounter,
      }),
    );
  };

  return { updateActiveProductsPrediction };
};
