import { createEventEmitter } from '@/utils/createEventEmitter';
import type { openSheet } from './simulated/payment/sheet';
import type { PaymentEvents, PaymentReply, PaymentSheetConfig, PaymentSheetResult } from './types/payments';

export type * from './types/payments';

const { addListener, emit } = createEventEmitter<PaymentEvents>();

type Sheet = ReturnType<typeof openSheet>;
let sheet: Sheet | undefined;

/** The provider has no sheet for a page that isn't its own: this one pays in the local network alone, and says so. */
export const RNAdyenModule = {
  startPayment: async (config: PaymentSheetConfig): Promise<PaymentSheetResult> => {
    const { openSheet: open } = await import('./simulated/payment/sheet');
    sheet = open(config, {
      submit: event => emit('PaymentEvent', event),
      details: event => emit('PaymentDetailsEvent', event),
    });
    return sheet.result;
  },
  passPaymentResponse: (reply: PaymentReply): void => sheet?.goOn(reply),
  passPaymentDetailsResponse: (reply: PaymentReply): void => sheet?.goOn(reply),
  passError: (text: string): void => sheet?.fail(text),
  /** The bank's page tells this one by itself. */
  applicationBecameActive: (): void => {},
  addListener,
};
