import { useEffect } from 'react';
import type { UnknownAction } from 'redux';
import { isSame } from '@/shared/memoised';
import { useAppDispatch } from '@/store/hooks';

interface Actions<Prediction> {
  set: (next: Prediction) => UnknownAction;
  reset: () => UnknownAction;
}

/** Updates the stored number of expected tickets when transactions start or end. */
export const usePrediction = <Prediction>(
  held: Prediction | undefined,
  next: Prediction | undefined,
  { set, reset }: Actions<Prediction>,
) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isSame(held, next)) dispatch(next ? set(next) : reset());
  });
};
