import { useState } from 'react';
import { payAlone } from '@/adyen/payAlone';
import { useForeground } from '@/adyen/useForeground';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { dispatch } from '@/store/storeRef';
import { wait } from '@/utils/wait';
import { buyTickets } from './parts/buyTickets';
import { productsActions } from './store';

/** In milliseconds. After a purchase the buttons stay disabled until the screen has closed. */
const AFTERGLOW = 2000;

/**
 * All purchases use this hook. `startPayment` resolves when the purchase is done or expected, and rejects with an
 * error whose name decides what to do: the message of a "PaymentError" is shown, others are silent.
 */
export const usePayment = () => {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  useForeground(loading, 400);

  /** For other kinds of purchases. Only one payment can run at a time. */
  const pay = (buy: () => Promise<void>) =>
    payAlone(async () => {
      dispatch(productsActions.setIsBuyingProduct(true));
      setError(false);
      setLoading(true);
      try {
        await buy();
      } catch (failure) {
        setError(true);
        throw failure;
      } finally {
        setLoading(false);
        dispatch(productsActions.setIsBuyingProduct(false));
      }
    });

  const startPayment = (product: ProductInfo, number: number, travellers: number) =>
    pay(async () => {
      await buyTickets({ product, number, travellers });
      await wait(AFTERGLOW);
    });

  return { startPayment, pay, loading, error };
};
