export interface Money {
  /** In cents. */
  value: number;
  currency: 'EUR';
}

/** What the payment provider's sheet opens with. */
export interface PaymentSheetConfig {
  darkmode: boolean;
  /** The server's list of ways to pay, as it came. */
  paymentMethodsJsonStr: string;
  environment: string;
  clientKey: string;
  amount: Money;
  reference: string;
  returnUrl: { ios: string; android: string };
  locale: string;
  countryCode: string;
  cardOptions: { showsStorePaymentMethodField: boolean; showsHolderNameField: boolean };
}

/** How a payment ended; the refusal only where there was one. */
export type PaymentSheetResult = [resultCode: string, refusalReason?: string, refusalReasonCode?: string];

/** Only what the sheet itself reads is known of an answer. */
export interface PaymentReply {
  resultCode?: string;
  refusalReason?: string;
  refusalReasonCode?: string;
  action?: PaymentAction | null;
}

export interface PaymentAction {
  type?: string;
  url?: string;
  qrCodeData?: string;
  paymentData?: string;
}

export interface PaymentSubmission {
  amount: Money;
  paymentMethod: { type: string; [field: string]: unknown };
  returnUrl: string;
  storePaymentMethod: boolean;
}

export interface PaymentEvents {
  /** The traveller has chosen how to pay, and filled it in. */
  PaymentEvent: PaymentSubmission;
  /** A bank or another app has answered. */
  PaymentDetailsEvent: Record<string, unknown>;
}

/** The way out of an answer that ends a payment. */
export const resultOf = ({
  resultCode = '',
  refusalReason,
  refusalReasonCode,
}: PaymentReply): PaymentSheetResult => [resultCode, refusalReason, refusalReasonCode];

/** The sheet was closed by the traveller. */
export const cancelled = () => Object.assign(new Error('Cancelled'), { code: 'Cancelled' });
