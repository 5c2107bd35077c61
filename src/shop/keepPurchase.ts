import { dispatch } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { productsActions, type Purchase } from './store';

interface Payment {
  orderId?: string;
  /** In cents. */
  amount?: number | null;
  paymentMethod?: string;
}

/** Stores a paid purchase, whether it is known from the answer or from the lists. */
export const keepPurchase = (purchase: Purchase, payment: Payment) => {
  const { product, amount, travellers } = purchase;
  dispatch(productsActions.setHasEverBoughtProducts(true));
  dispatch(productsActions.addProductToPurchaseHistory(purchase));
  void logEvent('PAYMENT_SUCCESS', { ...payment, sku: product.id, numberOfProducts: amount, travellers });
};
