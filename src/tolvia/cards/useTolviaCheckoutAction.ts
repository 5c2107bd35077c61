import { usePayment } from '@/shop/usePayment';
import { createLogger } from '@/utils/logger';
import type { TolviaBuyableProduct } from '../sdk/records';
import { createOrderForProduct } from '../sdk/TolviaSDK';

const logger = createLogger('useTolviaCheckoutAction');

/** Orders at the partner, then pays here. Ends when the order is paid for and waits for its place in the wallet. */
export const useTolviaCheckoutAction = () => {
  const { startPayment, loading } = usePayment();
  const checkout = async ({ productInfo }: TolviaBuyableProduct, quantity: number) => {
    const order = async () => {
      const { transactionId } = await createOrderForProduct({
        articleCode: productInfo.articleCode,
        quantity,
      });
      return transactionId;
    };
    try {
      await startPayment(productInfo, quantity, 1, { isTolviaPayment: true }, order);
    } catch (error) {
      logger.error('error while checking out', error);
      throw error;
    }
  };
  return { checkout, loading };
};
