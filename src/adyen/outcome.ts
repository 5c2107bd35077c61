import { Platform } from 'react-native';
import type { PaymentSheetResult } from '@/device/payments';
import { createLogger } from '@/utils/logger';
import { hasTranslationForKey, t, type TextKey } from '@/utils/translate';
import { PaymentCancelledError, PaymentError, paymentErrorCodes } from './errors';

const logger = createLogger('src/adyen/index');

const GENERIC = 'adyen_refusal_modal_generic_description';

/** Why the provider refused, in words for the traveller. Nothing when the money is there, or on its way. */
export const refusalIn = ([resultCode, reason, reasonCode]: PaymentSheetResult) => {
  if (resultCode === 'Authorised' || resultCode === 'Pending') return undefined;
  const code = reasonCode || (Platform.OS === 'ios' ? undefined : resultCode) || undefined;
  const key = `adyen_refusal_${code}`;
  return new PaymentError(t(hasTranslationForKey(key) ? key : GENERIC), code, reason);
};

/** The codes that went through the sheet come back as the message of its error. */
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

/** Whatever went wrong in a payment, as one of the app's own errors. Message, name and code decide, in this order. */
export const failureOf = (error: unknown): Error => {
  const { name, message = '', code, refusalReasonCode } = (error ?? {}) as Failure;
  const key = Object.hasOwn(textsOfCodes, message) && textsOfCodes[message];
  if (key) return new PaymentError(t(key), message);
  if (name === 'PaymentError') return error as PaymentError;
  if (code === 'Cancelled') return new PaymentCancelledError();
  logger.info('Payment error:', name);
  return new PaymentError(t(GENERIC), refusalReasonCode, message);
};
