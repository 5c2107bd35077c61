import { Platform } from 'react-native';
import type { PaymentSheetResult } from '@/device/payments';
import { createLogger } from '@/utils/logger';
import { hasTranslationForKey, t, type TextKey } from '@/utils/translate';
import { PaymentCancelledError, PaymentError, paymentErrorCodes } from './errors';

const logger = createLogger('src/adyen/index');

const GENERIC = 'adyen_refusal_modal_generic_description';

/** The reason for a refusal, as a text for the traveller. Undefined if the payment was accepted or is pending. */
export const refusalIn = ([resultCode, reason, reasonCode]: PaymentSheetResult) => {
  if (resultCode === 'Authorised' || resultCode === 'Pending') return undefined;
  const code = reasonCode || (Platform.OS === 'ios' ? undefined : resultCode) || undefined;
  const key = `adyen_refusal_${code}`;
  return new PaymentError(t(hasTranslationForKey(key) ? key : GENERIC), code, reason);
};

/** Error codes that were passed to the payment sheet come back as its error message. */
const textsOfCodes: Record<string, TextKey> = {
  [paymentErrorCodes.BANKING_APP_MISSING]: 'adyen_refusal_400',
  [paymentErrorCodes.PAYMENT_ALREADY_STARTED]: 'adyen_refusal_403',
  [paymentErrorCodes.FETCH_PAYMENTS_FAILED]: GENERIC,
  [paymentErrorCodes.FETCH_PAYMENT_DETAILS_FAILED]: GENERIC,
};

interface Failure {
  name?: string;
  message?: string;
  code?: string;
  refusalReasonCode?: string;
}

/** Converts any error of a payment to one of the app's own, by its message, name and code, in this order. */
export const failureOf = (error: unknown): Error => {
  const { name, message = '', code, refusalReasonCode } = (error ?? {}) as Failure;
  const key = Object.hasOwn(textsOfCodes, message) && textsOfCodes[message];
  if (key) return new PaymentError(t(key), message);
  if (name === 'PaymentError') return error as PaymentError;
  if (code === 'Cancelled') return new PaymentCancelledError();
  logger.info('Payment error:', name);
  return new PaymentError(t(GENERIC), refusalReasonCode, message);
};
