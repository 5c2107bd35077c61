import { createLogger } from '@/utils/logger';
import { PaymentBusyError } from './errors';
import { payment } from './running';

const logger = createLogger('usePayment');

/**
 * Allows only one payment at a time. The flag is set synchronously, so that the second press of a double tap is
 * refused.
 */
export const payAlone = async <Result>(pay: () => Promise<Result>): Promise<Result> => {
  if (payment.isRunning) {
    logger.info('Payment busy - not starting new payment');
    throw new PaymentBusyError();
  }
  payment.isRunning = true;
  try {
    return await pay();
  } finally {
    payment.isRunning = false;
  }
};
