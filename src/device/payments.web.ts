import { createEventEmitter } from '@/utils/createEventEmitter';
import type { openSheet } from './simulated/payment/sheet';
import type { PaymentEvents, PaymentReply, PaymentSheetConfig, PaymentSheetResult } from './types/payments';

export type * from './types/payments';

const { addListener, emit } = createEventEmitter<PaymentEvents>();

type Sheet = ReturnType<typeof openSheet>;
let sheet: Sheet | undefined;

/**
 * The provider's sheet only works on the operator's own website. This one simulates a payment in the local network,
 * and says so.
 */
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
  /** Not needed: the bank's page sends a message itself. */
  applicationBecameActive: (): void => {},
  addListener,
};
