import { useState } from 'react';
import { payAlone } from '@/adyen/payAlone';
import { useForeground } from '@/adyen/useForeground';
import type { ProductInfo } from '@/backend/graphqlOperations';
import { dispatch } from '@/store/storeRef';
import { wait } from '@/utils/wait';
import { buyTickets } from './parts/buyTickets';
import { productsActions } from './store';

/** Until then the buttons stay as they are: the screen is about to go. */
const AFTERGLOW = 2000;

/**
 * The one way to buy a ticket. `startPayment` ends when the purchase is done, or on its way; it fails with an error whose
 * name tells what to do: the message of a "PaymentError" is for the traveller, the others say nothing.
 */
export const usePayment = () => {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  useForeground(loading, 400);

  /** For tickets that are bought in another way. Nobody else can pay meanwhile. */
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
