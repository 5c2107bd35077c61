import { Platform } from 'react-native';
import { getAccessToken } from '@/account/keychain';
import type { GaltiroOrder } from '@/backend/graphqlOperations';
import { ADYEN_CLIENT_KEY } from '@/config/buildConfig';
import { getConfig } from '@/config/remoteConfig';
import { getAdyenClientKey, getAdyenEnvironment } from '@/config/remoteConfigGetters';
import { canOpenURL } from '@/device/links';
import { RNAdyenModule, type PaymentSheetConfig, type PaymentSubmission } from '@/device/payments';
import { isInDarkMode } from '@/store/deviceInfo';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import type { Sending } from '@/transactions/transact';
import { createLogger } from '@/utils/logger';
import { wait } from '@/utils/wait';
import {
  ChargeError,
  getPaymentMethods,
  isAlreadyStarted,
  LINK_PAYMENT_METHOD_ORDER,
  sendPayment,
  sendPaymentDetails,
  type PaymentOptions,
  type PaymentsReply,
} from './api';
import { PaymentCancelledError, paymentErrorCodes } from './errors';
import { failureOf, refusalIn } from './outcome';

const logger = createLogger('src/adyen/index');

/** In milliseconds. On iOS the sheet loses an answer that arrives while the app returns to the foreground. */
const IOS_DETAILS_DELAY = 1000;

let lastUsedPaymentMethod: string | undefined;

/** The type of the last payment method in this run, for analytics. */
export const getLastUsedPaymentMethod = () => lastUsedPaymentMethod;

export const getEnvironment = () => getAdyenEnvironment(getConfig()) || 'europe';
export const getClientKey = () => getAdyenClientKey(getConfig()) || ADYEN_CLIENT_KEY;

export const applicationBecameActive = () => RNAdyenModule.applicationBecameActive();

const configFor = (orderId: string, amount: number, methods: string): PaymentSheetConfig => ({
  darkmode: isInDarkMode(),
  paymentMethodsJsonStr: JSON.stringify(JSON.parse(methods)),
  environment: getEnvironment(),
  clientKey: getClientKey(),
  amount: { value: amount, currency: 'EUR' },
  reference: 'test',
  returnUrl: { ios: 'ravelo://', android: 'adyencheckout://com.quorvane.ravelo' },
  locale: preferencesSelectors.getCurrentLanguage(getState()),
  countryCode: 'BE',
  cardOptions: {
    showsStorePaymentMethodField: orderId !== LINK_PAYMENT_METHOD_ORDER,
    showsHolderNameField: false,
  },
});

/** Without the banking app, the traveller would be stuck in the sheet. */
const lacksBankingApp = async ({ action }: PaymentsReply) =>
  action?.type === 'qrCode' &&
  Boolean(action.qrCodeData?.startsWith('BEP')) &&
  !(await canOpenURL(action.url ?? '').catch(() => false));

/** Functions that report the state of the payment, also after the sheet was closed. */
export type PaymentSending = Omit<Sending, 'begin'> & { begin: () => void };

const report = (reply: PaymentsReply, { confirm, waitForBank, refuse }: Partial<PaymentSending>) => {
  const { resultCode, action, error } = reply;
  if (isAlreadyStarted(reply)) return;
  if (error) refuse?.();
  else if (action || resultCode === 'Received') waitForBank?.();
  else if (resultCode === 'Authorised') confirm?.();
  else if (resultCode === 'Pending') confirm?.({ isAtBank: true });
  else if (resultCode) refuse?.();
};

interface Payment extends PaymentOptions {
  /** Or `LINK_PAYMENT_METHOD_ORDER`. */
  orderId: string;
  /** In cents. */
  amount: number;
  tolviaOrder?: GaltiroOrder;
  sending?: Partial<PaymentSending>;
}

/**
 * Runs a payment: opens the provider's sheet and passes its requests to the server. Resolves when the payment is
 * accepted or pending; else rejects with an error for the traveller.
 */
export const startPayment = async ({
  orderId,
  amount,
  tolviaOrder,
  sending = {},
  ...options
}: Payment): Promise<void> => {
  const token = getAccessToken();
  if (!token) throw new Error('User has to be logged in.');
  const language = preferencesSelectors.getCurrentLanguage(getState());
  const segment = options.isTolviaPayment ? 'tolvia' : orderId;

  let isOver = false;
  /** After the end, an answer must not reach the sheet of the next payment. */
  const tellSheet = (tell: () => void) => {
    if (!isOver) tell();
  };
  const passError = (error: unknown) =>
    tellSheet(() => RNAdyenModule.passError(error instanceof Error ? error.message : String(error)));

  /** While a payment is being processed, closing the sheet doesn't cancel it. */
  let isCharging = false;
  const charge = async (submission: PaymentSubmission) => {
    lastUsedPaymentMethod = submission.paymentMethod.type;
    logger.info('Sending payment');
    isCharging = amount > 0;
    sending.begin?.();
    const reply = await sendPayment(segment, token, submission, options, tolviaOrder);
    isCharging = false;
    logger.info('Payment answered');
    report(reply, sending);
    if (reply.error) passError(reply.error.publicCode ?? 'Unknown /payments error');
    else if (reply.action && (isOver || (await lacksBankingApp(reply)))) {
      // The traveller can't confirm the payment, so the bank won't charge anything.
      sending.refuse?.();
      passError(paymentErrorCodes.BANKING_APP_MISSING);
    } else tellSheet(() => RNAdyenModule.passPaymentResponse(reply));
  };
  const failCharge = (error: unknown) => {
    if (error instanceof ChargeError && error.isRefusal) sending.refuse?.();
    passError(error);
  };
  const sendDetails = async (details: unknown) => {
    // Only on iOS, since Android suspends timers while the sheet is open.
    if (Platform.OS === 'ios') await wait(IOS_DETAILS_DELAY);
    if (isOver) return;
    logger.info('Sending payment details');
    const reply = await sendPaymentDetails(orderId, token, details);
    logger.info('Payment details answered');
    report(reply, sending);
    tellSheet(() => RNAdyenModule.passPaymentDetailsResponse(reply));
  };

  const stops: (() => void)[] = [];
  try {
    const methods = await getPaymentMethods(segment, token, amount, language);
    const config = configFor(orderId, amount, methods);
    stops.push(
      RNAdyenModule.addListener('PaymentEvent', submission => void charge(submission).catch(failCharge)),
      RNAdyenModule.addListener('PaymentDetailsEvent', details => void sendDetails(details).catch(passError)),
    );
    const result = await RNAdyenModule.startPayment(config);
    logger.info('Payment sheet ended', ...result);
    const refusal = refusalIn(result);
    if (refusal) throw refusal;
  } catch (error) {
    const failure = failureOf(error);
    if (!(failure instanceof PaymentCancelledError)) throw failure;
    if (isCharging) throw failureOf(new Error(paymentErrorCodes.FETCH_PAYMENTS_FAILED));
    sending.cancel?.();
    throw failure;
  } finally {
    isOver = true;
    stops.forEach(stop => stop());
    logger.info('Stopped listening to the payment sheet');
  }
};
