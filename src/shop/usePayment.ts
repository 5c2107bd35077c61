import { useState } from 'react';
import type { PaymentOptions } from '@/adyen/api';
import { payAlone } from '@/adyen/payAlone';
import { useForeground } from '@/adyen/useForeground';
import { dispatch } from '@/store/storeRef';
import { wait } from '@/utils/wait';
import type { Payable } from './payment/createOrder';
import { purchase } from './payment/purchase';
import { productsActions } from './store';
import { useBoughtProductsPrediction } from './useBoughtProductsPrediction';

export type { TolviaBuyableProductInfo } from './payment/createOrder';

/** Until then the buttons stay as they are: the screen is about to go. */
const AFTERGLOW = 2000;

/**
 * The one way to buy a ticket. `startPayment` ends when the purchase is done, and fails with an error whose name tells
 * what to do: the message of a "PaymentError" is for the traveller, the others say nothing.
 */
export const usePayment = () => {
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);
  const { updateBoughtProductsPrediction } = useBoughtProductsPrediction();
  useForeground(loading, 400);

  const startPayment = (
    product: Payable,
    number: number,
    travellers: number,
    options?: PaymentOptions,
    /** Makes the order of a joint ticket at its companies; called once nobody else can pay any more. */
    orderJointly?: () => Promise<string>,
  ) =>
    payAlone(async () => {
      dispatch(productsActions.setIsBuyingProduct(true));
      setError(false);
      setLoading(true);
      try {
        const transactionId = await orderJointly?.();
        const onAwaited = updateBoughtProductsPrediction;
        await purchase({ product, number, travellers, options, transactionId, onAwaited });
        if (!options?.isTolviaPayment) await wait(AFTERGLOW);
      } catch (failure) {
        setError(true);
        throw failure;
      } finally {
        setLoading(false);
        dispatch(productsActions.setIsBuyingProduct(false));
      }
    });

  return { startPayment, loading, error };
};
