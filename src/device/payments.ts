import {
  AdyenDropIn,
  ErrorCode,
  Event,
  ResultCode,
  type Configuration,
  type PaymentMethodsResponse,
} from '@adyen/react-native';
import { NativeEventEmitter, NativeModules, Platform } from 'react-native';
import { createEventEmitter } from '@/utils/createEventEmitter';
import { mayMeasure } from './facts/measuring';
import {
  cancelled,
  resultOf,
  type PaymentEvents,
  type PaymentReply,
  type PaymentSheetConfig,
  type PaymentSheetResult,
  type PaymentSubmission,
} from './types/payments';

export type * from './types/payments';

const { addListener, emit } = createEventEmitter<PaymentEvents>();

/** `open` is missing in the library's types. */
const sheet = AdyenDropIn as typeof AdyenDropIn & {
  open: (methods: PaymentMethodsResponse, configuration: Configuration) => void;
};

interface Run {
  config: PaymentSheetConfig;
  /**
   * Android crashes when a sheet is hidden that was never opened; only an event from the sheet proves that it was.
   */
  isOpen: boolean;
  resolve: (result: PaymentSheetResult) => void;
  reject: (error: Error) => void;
}
let run: Run | undefined;

const end = (isPaid: boolean, finish: (ended: Run) => void) => {
  const ended = run;
  // The library reports the end again after the sheet was hidden.
  if (!ended) return;
  run = undefined;
  if (ended.isOpen) sheet.hide(isPaid);
  finish(ended);
};

interface Submission {
  paymentData: Partial<PaymentSubmission> & Pick<PaymentSubmission, 'paymentMethod'>;
}
interface Failure {
  errorCode?: string;
  message?: string;
}

/** Android closes the sheet when the traveller returns to the app by its icon, for example from a banking app. */
const CLOSED_BY_ANDROID = 'DropIn result is null';

const addressOf = (returnUrl: PaymentSheetConfig['returnUrl']) =>
  Platform.OS === 'ios' ? returnUrl.ios : returnUrl.android;

let isListening = false;
const listen = () => {
  if (isListening) return;
  isListening = true;
  const emitter = new NativeEventEmitter(NativeModules.AdyenDropIn);
  emitter.addListener(Event.onSubmit, ({ paymentData }: Submission) => {
    if (!run) return;
    run.isOpen = true;
    const { amount, returnUrl } = run.config;
    // Fields that the provider omits are as the sheet was opened with.
    emit('PaymentEvent', {
      amount,
      returnUrl: addressOf(returnUrl),
      storePaymentMethod: false,
      ...paymentData,
    });
  });
  emitter.addListener(Event.onAdditionalDetails, (details: Record<string, unknown>) =>
    emit('PaymentDetailsEvent', details),
  );
  emitter.addListener(Event.onError, ({ errorCode, message }: Failure) => {
    // Once the payment was sent, its outcome is unknown.
    const isCancelled =
      errorCode === ErrorCode.canceled || (message === CLOSED_BY_ANDROID && run?.isOpen === false);
    if (run && isCancelled) run.isOpen = true;
    end(false, ({ reject }) => reject(isCancelled ? cancelled() : new Error(message ?? errorCode)));
  });
};

/** The provider's names of its environments. */
const environments: Record<string, 'test' | 'live-eu' | 'live-us' | 'live-au'> = {
  test: 'test',
  europe: 'live-eu',
  unitedStates: 'live-us',
  australia: 'live-au',
};

const goOn = (reply: PaymentReply) => {
  if (reply.action) {
    sheet.handle(reply.action as Parameters<typeof sheet.handle>[0]);
    return;
  }
  const isPaid = reply.resultCode === ResultCode.authorised || reply.resultCode === ResultCode.pending;
  end(isPaid, ({ resolve }) => resolve(resultOf(reply)));
};

/** The payment provider's sheet. Only one payment at a time. */
export const RNAdyenModule = {
  startPayment: (config: PaymentSheetConfig): Promise<PaymentSheetResult> =>
    new Promise((resolve, reject) => {
      listen();
      run = { config, isOpen: Platform.OS === 'ios', resolve, reject };
      const { cardOptions, environment, clientKey, amount, countryCode, locale, returnUrl } = config;
      sheet.open(JSON.parse(config.paymentMethodsJsonStr), {
        environment: environments[environment] ?? 'live-eu',
        clientKey,
        amount,
        countryCode,
        locale,
        returnUrl: addressOf(returnUrl),
        analytics: { enabled: mayMeasure() },
        card: {
          showStorePaymentField: cardOptions.showsStorePaymentMethodField,
          holderNameRequired: cardOptions.showsHolderNameField,
        },
      });
    }),
  passPaymentResponse: goOn,
  passPaymentDetailsResponse: goOn,
  passError: (text: string): void => end(false, ({ reject }) => reject(new Error(text))),
  /** The library follows the app's state by itself. */
  applicationBecameActive: (): void => {},
  addListener,
};
