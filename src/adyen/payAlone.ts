import { createLogger } from '@/utils/logger';
import { PaymentBusyError } from './errors';

const logger = createLogger('usePayment');

let isBusy = false;

/**
 * One payment at a time in the whole app, from before its order is made until its end: buying and linking share the
 * payment sheet. The flag is up before anything is awaited, so of two presses at once the second is refused.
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
