import { dispatch } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { productsActions, type Purchase } from './store';

interface Payment {
  orderId?: string;
  /** In euro cents. */
  amount?: number | null;
  paymentMethod?: string;
}

/** Takes note of tickets that are paid for, whether an answer said so or the lists. */
export const keepPurchase = (purchase: Purchase, payment: Payment) => {
  const { product, amount, travellers } = purchase;
  dispatch(productsActions.setHasEverBoughtProducts(true));
  dispatch(productsActions.addProductToPurchaseHistory(purchase));
  void logEvent('PAYMENT_SUCCESS', { ...payment, sku: product.id, numberOfProducts: amount, travellers });
};
