/** Texts, since they are passed through the payment sheet as error messages. */
export const paymentErrorCodes = {
  BANKING_APP_MISSING: '400',
  ORDER_CREATION_FAILED: '401',
  OTHER_PAYMENT_BUSY: '402',
  PAYMENT_ALREADY_STARTED: '403',
  FETCH_PAYMENT_METHODS_FAILED: '404',
  FETCH_PAYMENTS_FAILED: '405',
  FETCH_PAYMENT_DETAILS_FAILED: '406',
} as const;

/** Its message is shown to the traveller. Errors are distinguished by name. */
export class PaymentError extends Error {
  override readonly name = 'PaymentError';

  constructor(
    message: string,
    readonly refusalReasonCode = '-1',
    /** Only for analytics. */
    readonly originalMessage?: string,
  ) {
    super(message);
  }
}

/** The traveller has closed the payment sheet; no message is needed. */
export class PaymentCancelledError extends Error {
  override readonly name = 'PaymentCancelledError';

  constructor() {
    super('Payment was cancelled.');
  }
}

export class PaymentBusyError extends Error {
  override readonly name = 'PaymentBusyError';
  readonly refusalReasonCode = paymentErrorCodes.OTHER_PAYMENT_BUSY;

  constructor() {
    super('Different payment is already busy.');
  }
}
