import { getLastUsedPaymentMethod } from '@/adyen/startPayment';
import { dispatch } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { productsActions, type Purchase } from './store';

/** Takes note of tickets that are paid for, whether an answer said so or the lists. */
export const keepPurchase = (purchase: Purchase, order: { id?: string; amount?: number | null }) => {
  dispatch(productsActions.setHasEverBoughtProducts(true));
  dispatch(productsActions.addProductToPurchaseHistory(purchase));
  void logEvent('PAYMENT_SUCCESS', {
    amount: order.amount,
    orderId: order.id,
    sku: purchase.product.id,
    numberOfProducts: purchase.amount,
    travellers: purchase.travellers,
    paymentMethod: getLastUsedPaymentMethod(),
  });
};
