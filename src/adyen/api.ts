import { Platform } from 'react-native';
import { bffBaseHeaders, getBFFBaseURL } from '@/backend/bffBaseUrl';
import type { GaltiroOrder } from '@/backend/graphqlOperations';
import type { PaymentReply, PaymentSubmission } from '@/device/payments';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { getState } from '@/store/storeRef';
import { request } from '@/utils/http';
import { createLogger } from '@/utils/logger';
import { t, type LanguageCode } from '@/utils/translate';
import { PaymentError, paymentErrorCodes } from './errors';

const logger = createLogger('src/adyen/api');

/** The order id for linking a payment method without a purchase. */
export const LINK_PAYMENT_METHOD_ORDER = 'link-payment-method';

export interface PaymentOptions {
  /** For joint city tickets. */
  isTolviaPayment?: boolean;
  storePaymentMethod?: boolean;
}

export type PaymentsReply = PaymentReply & { error?: { publicCode?: string } | null };

/** In milliseconds. Nothing is paid yet, so a short timeout does no harm. */
const METHODS_TIMEOUT = 20_000;

const shopperLocales: Partial<Record<LanguageCode, string>> = { nl: 'nl-NL', fr: 'fr-FR' };
const allowedPaymentMethods = ['bcmc', 'bcmc_mobile', 'scheme', 'sepadirectdebit', 'klarna'];

const isIOS = () => Platform.OS === 'ios';
const channel = () => (isIOS() ? 'iOS' : 'Android');
const additionalData = () => ({ allow3DS2: isFeatureEnabledLegacy('threeds2')(getState()) });

const browserInfo = () => ({
  userAgent: isIOS()
    ? 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_6_1 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.5 Mobile/15E148 Safari/604.1'
    : 'Mozilla/5.0 (Linux; Android 14) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/128.0.6613.88 Mobile Safari/537.36',
  acceptHeader: 'text/html,application/xhtml+xml,application/xml;q=0.9,image/webp,image/apng,*/*;q=0.8',
});

export const getAdyenBaseURL = () => `${getBFFBaseURL()}/adyen`;

const json = (accessToken: string, body: unknown) => ({
  method: 'POST',
  headers: { Authorization: `Bearer ${accessToken}`, 'Content-Type': 'application/json' },
  body: JSON.stringify(body),
});

/** Returned as text, since only the payment sheet reads it. */
export const getPaymentMethods = async (
  segment: string,
  accessToken: string,
  amount: number,
  language: LanguageCode,
): Promise<string> => {
  const address = `${getAdyenBaseURL()}/${segment}/paymentMethods`;
  const { headers, ...asked } = json(accessToken, {
    channel: channel(),
    countryCode: 'BE',
    amount: { value: amount, currency: 'EUR' },
    shopperLocale: shopperLocales[language] ?? 'en-US',
    allowedPaymentMethods:
      segment === LINK_PAYMENT_METHOD_ORDER ? allowedPaymentMethods : [...allowedPaymentMethods, 'ideal'],
    additionalData: additionalData(),
  });
  logger.info(`POST ${address}`);
  const answer = await request(address, {
    ...asked,
    headers: { ...headers, ...bffBaseHeaders },
    timeout: METHODS_TIMEOUT,
  }).catch(() => undefined);
  if (answer?.status !== 200)
    throw new PaymentError(t('adyen_refusal_404'), paymentErrorCodes.FETCH_PAYMENT_METHODS_FAILED);
  return answer.text;
};

/** Without a timeout, since money may be on its way. Resolves to undefined if the server couldn't be reached. */
const charge = async <Reply>(path: string, accessToken: string, body: unknown) => {
  try {
    const response = await fetch(`${getAdyenBaseURL()}/${path}`, json(accessToken, body));
    const reply: Reply | null = await response.json();
    return reply && { status: response.status, reply };
  } catch {
    return null;
  }
};

/** Its message is an error code, which is passed to the payment sheet. */
export class ChargeError extends Error {
  constructor(
    code: string,
    /** The server has definitely refused the payment. For other errors it is unknown whether money was moved. */
    readonly isRefusal: boolean,
  ) {
    super(code);
  }
}

/** The order is being paid already, perhaps by this very request, which a phone may send twice. */
export const isAlreadyStarted = ({ error }: PaymentsReply) => error?.publicCode === 'I-02';

/** Rejects with a `ChargeError`. */
export const sendPayment = async (
  segment: string,
  accessToken: string,
  { amount, paymentMethod, storePaymentMethod, returnUrl }: PaymentSubmission,
  options: PaymentOptions = {},
  tolviaOrder?: GaltiroOrder,
): Promise<PaymentsReply> => {
  const answer = await charge<PaymentsReply>(`${segment}/payments`, accessToken, {
    amount,
    paymentMethod,
    tolviaOrder: (options.isTolviaPayment && tolviaOrder) || null,
    storePaymentMethod: Boolean(storePaymentMethod || options.storePaymentMethod),
    returnUrl,
    channel: channel(),
    additionalData: additionalData(),
    browserInfo: browserInfo(),
  });
  if (answer?.status === 200) return answer.reply;
  const isStarted = Boolean(answer && isAlreadyStarted(answer.reply));
  throw new ChargeError(
    isStarted ? paymentErrorCodes.PAYMENT_ALREADY_STARTED : paymentErrorCodes.FETCH_PAYMENTS_FAILED,
    Boolean(answer && answer.status < 500 && !isStarted),
  );
};

/** Rejects with a `ChargeError`. Never counts as a refusal, since the bank may already have accepted. */
export const sendPaymentDetails = async (
  segment: string,
  accessToken: string,
  details: unknown,
): Promise<PaymentReply> => {
  const answer = await charge<PaymentReply>(`${segment}/payments/details`, accessToken, details);
  if (answer?.status === 200) return answer.reply;
  throw new ChargeError(paymentErrorCodes.FETCH_PAYMENT_DETAILS_FAILED, false);
};
