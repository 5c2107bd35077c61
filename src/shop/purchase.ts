import { ApolloError } from '@apollo/client/errors';
import { PaymentCancelledError, PaymentError, paymentErrorCodes } from '@/adyen/errors';
import { getLastUsedPaymentMethod, startPayment, type PaymentSending } from '@/adyen/startPayment';
import type { Order } from '@/backend/graphqlOperations';
import { containsErrorCode } from '@/backend/graphqlErrorCodes';
import { getLocationFailsafe } from '@/store/location';
import { registerTicketActivity } from '@/telemetry/airship';
import { logEvent } from '@/telemetry/analytics';
import { heldBoughtIds, renewLists } from '@/transactions/ticketLists';
import type { TransactionRequest } from '@/transactions/store';
import { transact } from '@/transactions/transact';
import { t } from '@/utils/translate';

interface PlacedOrder extends Pick<Order, 'id' | 'amount' | 'orderNeedsPayment'> {
  /** The id for the delivery of the tickets, if it isn't the order's id. */
  transactionId?: string | null;
}

interface Sale<Placed extends PlacedOrder = PlacedOrder> extends TransactionRequest {
  count: number;
  /** Without a payment: the order alone delivers the ticket. */
  isFree: boolean;
  placeOrder: () => Promise<Placed | null | undefined>;
  pay?: (order: Placed, sending: PaymentSending) => Promise<void>;
}

const payOrder = ({ id, amount }: PlacedOrder, sending: PaymentSending) =>
  startPayment({ orderId: id, amount: amount ?? 0, sending });

const logOpening = async (code: string) => {
  const { longitude, latitude } = await getLocationFailsafe().catch(() => ({ longitude: 0, latitude: 0 }));
  void logEvent('OPEN_BUY_TICKET', { longitude, latitude, code });
};

const logFailure = (error: unknown, { thing, count }: TransactionRequest, orderId = 'unknown') => {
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

/** Converts any error to one with a text for the traveller. */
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

/** Places an order and pays it. Resolves to undefined if it is unknown whether it was paid. */
export const purchase = async <Placed extends PlacedOrder>(sale: Sale<Placed>) => {
  const { isFree, placeOrder, pay = payOrder, ...request } = sale;
  let order: Placed | null | undefined;
  registerTicketActivity();
  void logOpening(sale.thing);
  try {
    const result = await transact(request, async sending => {
      const begin = () =>
        sending.begin({ before: heldBoughtIds(), orderId: order?.transactionId ?? order?.id });
      await renewLists();
      if (isFree) begin();
      order = await placeOrder();
      if (!order?.id) throw orderFailed();
      if (order.orderNeedsPayment) await pay(order, { ...sending, begin });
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
