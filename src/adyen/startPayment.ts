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
  LINK_PAYMENT_METHOD_ORDER,
  sendPayment,
  sendPaymentDetails,
  type PaymentOptions,
  type PaymentsReply,
} from './api';
import { PaymentCancelledError, paymentErrorCodes } from './errors';
import { failureOf, refusalIn } from './outcome';

const logger = createLogger('src/adyen/index');

/** The sheet loses an answer that comes while iOS still brings the app back to the front. */
const IOS_DETAILS_DELAY = 1000;

let lastUsedPaymentMethod: string | undefined;

/** For analytics: the kind of method alone, of this run of the app. */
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

/** A code for a banking app that nobody has would leave the traveller in the sheet. */
const lacksBankingApp = async ({ action }: PaymentsReply) =>
  action?.type === 'qrCode' &&
  Boolean(action.qrCodeData?.startsWith('BEP')) &&
  !(await canOpenURL(action.url ?? '').catch(() => false));

/** Hears how far the payment is, also after its sheet was closed. */
export type PaymentSending = Omit<Sending, 'begin'> & { begin: () => void };

const report = (
  { resultCode, action, error }: PaymentsReply,
  { confirm, waitForBank, refuse }: Partial<PaymentSending>,
) => {
  if (error) refuse?.();
  else if (action || resultCode === 'Received') waitForBank?.();
  else if (resultCode === 'Authorised') confirm?.();
  else if (resultCode === 'Pending') confirm?.({ isAtBank: true });
  else if (resultCode) refuse?.();
};

/**
 * Carries one payment from its first question to its end: opens the provider's sheet and takes its requests to the
 * server and back. Ends well when the money is there or will be; fails with what the traveller should read.
 */
export const startPayment = async (
  orderId: string,
  amount: number,
  options: PaymentOptions = {},
  tolviaOrder?: GaltiroOrder,
  /** Missing where nothing is charged. */
  sending: Partial<PaymentSending> = {},
): Promise<void> => {
  const token = getAccessToken();
  if (!token) throw new Error('User has to be logged in.');
  const language = preferencesSelectors.getCurrentLanguage(getState());
  const segment = options.isTolviaPayment ? 'tolvia' : orderId;

  let isOver = false;
  /** An answer that comes after the end must not reach the sheet of the next payment. */
  const tellSheet = (tell: () => void) => {
    if (!isOver) tell();
  };
  const passError = (error: unknown) =>
    tellSheet(() => RNAdyenModule.passError(error instanceof Error ? error.message : String(error)));

  /** While money is on its way a closed sheet cancels nothing. */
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
      // Nobody can answer the bank.
      sending.refuse?.();
      passError(paymentErrorCodes.BANKING_APP_MISSING);
    } else tellSheet(() => RNAdyenModule.passPaymentResponse(reply));
  };
  const failCharge = (error: unknown) => {
    if (error instanceof ChargeError && error.isRefusal) sending.refuse?.();
    passError(error);
  };
  const sendDetails = async (details: unknown) => {
    // Android's timers stand still while the sheet is open.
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
