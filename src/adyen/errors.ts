/** Texts, never numbers: they travel as the message of the payment sheet's errors, and into analytics. */
export const paymentErrorCodes = {
  BANKING_APP_MISSING: '400',
  ORDER_CREATION_FAILED: '401',
  OTHER_PAYMENT_BUSY: '402',
  PAYMENT_ALREADY_STARTED: '403',
  FETCH_PAYMENT_METHODS_FAILED: '404',
  FETCH_PAYMENTS_FAILED: '405',
  FETCH_PAYMENT_DETAILS_FAILED: '406',
} as const;

/** Its message is a text for the traveller. Callers tell these errors apart by their name. */
export class PaymentError extends Error {
  override readonly name = 'PaymentError';

  constructor(
    message: string,
    readonly refusalReasonCode = '-1',
    /** For analytics alone. */
    readonly originalMessage?: string,
  ) {
    super(message);
  }
}

/** The traveller closed the sheet: nothing to report, and nothing to say. */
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
