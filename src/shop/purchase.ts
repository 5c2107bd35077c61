import { ApolloError } from '@apollo/client/errors';
import type { PaymentOptions } from '@/adyen/api';
import { PaymentCancelledError, PaymentError, paymentErrorCodes } from '@/adyen/errors';
import { getLastUsedPaymentMethod, startPayment } from '@/adyen/startPayment';
import type { GaltiroOrder, Order } from '@/backend/graphqlOperations';
import { containsErrorCode } from '@/backend/graphqlErrorCodes';
import { getLocationFailsafe } from '@/store/location';
import { registerTicketActivity } from '@/telemetry/airship';
import { logEvent } from '@/telemetry/analytics';
import { heldBoughtIds, renewLists } from '@/transactions/ticketLists';
import type { TransactionRequest } from '@/transactions/store';
import { transact } from '@/transactions/transact';
import { t } from '@/utils/translate';

export interface Sale extends TransactionRequest {
  count: number;
  /** Then its order alone brings the ticket. */
  isFree: boolean;
  placeOrder: () => Promise<Order | GaltiroOrder | null | undefined>;
  options?: PaymentOptions;
}

const logOpening = async (code: string) => {
  const { longitude, latitude } = await getLocationFailsafe().catch(() => ({ longitude: 0, latitude: 0 }));
  void logEvent('OPEN_BUY_TICKET', { longitude, latitude, code });
};

const logFailure = (error: unknown, { thing, count }: Sale, orderId = 'unknown') => {
  const { name, message, refusalReasonCode, originalMessage } = error as PaymentError;
  void logEvent('PAYMENT_FAIL', {
    sku: thing,
    numberOfProducts: count,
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

const orderFailed = () =>
  new PaymentError(t('adyen_refusal_modal_generic_description'), paymentErrorCodes.ORDER_CREATION_FAILED);

/** Of a ticket that holds with several companies it is their own service that hands it over, under a name of its own. */
const nameOf = (order?: Order | GaltiroOrder | null) =>
  order?.__typename === 'GaltiroOrder' ? (order.transactionId ?? undefined) : order?.id;

/** From a press to an order that is paid for. Gives no order while nobody knows whether it is. */
export const purchase = async (sale: Sale) => {
  const { isFree, placeOrder, options, ...request } = sale;
  let order: Order | GaltiroOrder | null | undefined;
  registerTicketActivity();
  void logOpening(sale.thing);
  try {
    const result = await transact(request, async sending => {
      const begin = () => sending.begin({ before: heldBoughtIds(), orderId: nameOf(order) });
      await renewLists();
      if (isFree) begin();
      order = await placeOrder();
      if (!order?.id) throw orderFailed();
      const joint = order.__typename === 'GaltiroOrder' ? order : undefined;
      if (order.orderNeedsPayment)
        await startPayment(order.id, order.amount ?? 0, options, joint, { ...sending, begin });
      else begin();
      return order;
    });
    if (result.is === 'declined') throw new PaymentCancelledError();
    return result.is === 'confirmed' ? result.answer : undefined;
  } catch (error) {
    if ((error as Error).name !== 'PaymentCancelledError') logFailure(error, sale, order?.id);
    throw asPaymentError(error);
  }
};
