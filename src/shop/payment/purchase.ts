import { ApolloError } from '@apollo/client/errors';
import type { PaymentOptions } from '@/adyen/api';
import { PaymentError, paymentErrorCodes } from '@/adyen/errors';
import { getLastUsedPaymentMethod, startPayment } from '@/adyen/startPayment';
import { containsErrorCode } from '@/backend/graphqlErrorCodes';
import { isNetworkError } from '@/backend/isNetworkError';
import { getLocationFailsafe } from '@/store/location';
import { dispatch, getState } from '@/store/storeRef';
import { registerTicketActivity } from '@/telemetry/airship';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { productsActions, productsSelectors } from '../store';
import { addTransactionId, endPayment, hasReachedWallet, notePayment } from '../usePendingOrders';
import { createOrder, isJoint, type CreatedOrder, type Payable, type OrderRequest } from './createOrder';
import { watchForTickets } from './recoverPurchase';

interface Purchase extends OrderRequest {
  options?: PaymentOptions;
  transactionId?: string;
  /** Called when the tickets are paid for but not listed yet. */
  onAwaited: (count: number) => void;
}

const logOpening = async (code: string) => {
  const { longitude, latitude } = await getLocationFailsafe().catch(() => ({ longitude: 0, latitude: 0 }));
  void logEvent('OPEN_BUY_TICKET', { longitude, latitude, code });
};

const { FETCH_PAYMENTS_FAILED, FETCH_PAYMENT_DETAILS_FAILED } = paymentErrorCodes;

/** The request that costs went out, and nobody knows what became of it. A free ticket is had by its order alone. */
const isOutcomeUnknown = (error: unknown, { price }: Payable) =>
  error instanceof PaymentError
    ? [FETCH_PAYMENTS_FAILED, FETCH_PAYMENT_DETAILS_FAILED].some(code => code === error.refusalReasonCode)
    : price === 0 && isNetworkError(error);

/** Whoever paid again at once might pay twice. */
const askToCheck = (error: unknown) =>
  error instanceof PaymentError
    ? new PaymentError(t('adyen_refusal_403'), error.refusalReasonCode, error.originalMessage)
    : error;

const logFailure = (error: unknown, { product, number }: OrderRequest, orderId = 'unknown') => {
  const { name, message, refusalReasonCode, originalMessage } = error as PaymentError;
  void logEvent('PAYMENT_FAIL', {
    sku: product.id,
    numberOfProducts: number,
    refusalReasonCode:
      refusalReasonCode ?? (error instanceof ApolloError ? paymentErrorCodes.ORDER_CREATION_FAILED : -1),
    errorName: name,
    errorMessage: message,
    originalErrorMessage: originalMessage,
    paymentMethod: getLastUsedPaymentMethod(),
    orderId,
  });
};

/** Whatever went wrong, in words that the traveller can read. */
const asPaymentError = (error: unknown) => {
  const { name } = error as Error;
  if (name === 'PaymentError' || name === 'PaymentCancelledError') return error;
  const isTooMuch = containsErrorCode(error, 'TOO_MUCH_TICKETS_TODAY');
  return new PaymentError(
    t(isTooMuch ? 'too_much_tickets_today_error' : 'adyen_refusal_modal_generic_description'),
  );
};

const keep = (
  { product, number, travellers }: OrderRequest,
  { id: orderId, amount }: Partial<CreatedOrder> = {},
) => {
  dispatch(productsActions.setHasEverBoughtProducts(true));
  if (!isJoint(product))
    dispatch(productsActions.addProductToPurchaseHistory({ product, amount: number, travellers }));
  void logEvent('PAYMENT_SUCCESS', {
    amount,
    orderId,
    sku: product.id,
    numberOfProducts: number,
    travellers,
    paymentMethod: getLastUsedPaymentMethod(),
  });
};

/** Orders, charges and takes note: the whole way from a press to a ticket. */
export const purchase = async ({ options = {}, transactionId, onAwaited, ...request }: Purchase) => {
  const isJointPayment = Boolean(options.isTolviaPayment);
  let order: CreatedOrder | undefined;
  registerTicketActivity();
  void logOpening(request.product.id);
  const awaited = productsSelectors.getBoughtProductsPrediction(getState())?.expectedBoughtProducts;
  const haveCome = transactionId
    ? () => hasReachedWallet(transactionId)
    : watchForTickets({ productId: request.product.id, count: request.number }, awaited);

  try {
    let isListed = false;
    try {
      order = await createOrder(request, isJointPayment, transactionId);
      if (transactionId) notePayment(transactionId, request.number);
      if (order.orderNeedsPayment) await startPayment(order.id, order.amount, options, order.joint);
    } catch (error) {
      if (!isOutcomeUnknown(error, request.product)) throw error;
      // The wallet of a joint ticket finds out by itself whether it was paid for.
      if (transactionId) addTransactionId(transactionId, request.number);
      const isPaid = await haveCome();
      if (!isPaid) throw isPaid === undefined ? askToCheck(error) : error;
      isListed = true;
    }
    if (isJointPayment) {
      if (transactionId && !isListed) addTransactionId(transactionId, request.number);
      return;
    }
    if (!isListed) onAwaited(request.number);
    keep(request, order);
  } catch (error) {
    if ((error as Error).name !== 'PaymentCancelledError') logFailure(error, request, order?.id);
    throw asPaymentError(error);
  } finally {
    if (transactionId) endPayment();
  }
};
