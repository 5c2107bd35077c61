import { createLogger } from '@/utils/logger';
import { PaymentBusyError } from './errors';

const logger = createLogger('usePayment');

let isBusy = false;
export const isPaying = () => isBusy;

/**
 * Allows only one payment at a time, since purchases and linking share the payment sheet. The flag is set
 * synchronously, so that the second press of a double tap is refused.
 */
export const payAlone = async <Result>(pay: () => Promise<Result>): Promise<Result> => {
  if (isBusy) {
    logger.info('Payment busy - not starting new payment');
    throw new PaymentBusyError();
  }
  isBusy = true;
  try {
    return await pay();
  } finally {
    isBusy = false;
  }
};
