interface Money {
  /** In cents. */
  value: number;
  currency: 'EUR';
}

export interface PaymentSheetConfig {
  darkmode: boolean;
  /** The server's list of payment methods, unchanged. */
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

/** The outcome of a payment, with the reason if it was refused. */
export type PaymentSheetResult = [resultCode: string, refusalReason?: string, refusalReasonCode?: string];

/** Only the fields that the sheet reads. */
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
  /** The traveller has filled in a payment method. */
  PaymentEvent: PaymentSubmission;
  /** The answer of a bank or of another app. */
  PaymentDetailsEvent: Record<string, unknown>;
}

export const resultOf = ({
  resultCode = '',
  refusalReason,
  refusalReasonCode,
}: PaymentReply): PaymentSheetResult => [resultCode, refusalReason, refusalReasonCode];

/** The error for a sheet that the traveller has closed. */
export const cancelled = () => Object.assign(new Error('Cancelled'), { code: 'Cancelled' });
