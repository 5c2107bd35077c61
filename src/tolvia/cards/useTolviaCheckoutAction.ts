import { startPayment } from '@/adyen/startPayment';
import { getApolloClient } from '@/backend/apollo';
import { CreateTolviaOrderDocument } from '@/backend/graphqlOperations';
import { purchase } from '@/shop/purchase';
import { usePayment } from '@/shop/usePayment';
import { createLogger } from '@/utils/logger';
import type { TolviaBuyableProduct, TolviaBuyableProductInfo } from '../sdk/records';
import { createOrderForProduct } from '../sdk/TolviaSDK';

const logger = createLogger('useTolviaCheckoutAction');

const placeOrder = async (
  { articleCode, price }: TolviaBuyableProductInfo,
  quantity: number,
  transactionId: string,
) => {
  const { data } = await getApolloClient().mutate({
    mutation: CreateTolviaOrderDocument,
    variables: {
      input: {
        orderLine: { productCode: articleCode, quantity, travellers: 1, unitPrice: price },
        orderMeta: { totalPrice: price * quantity, transactionId },
      },
    },
  });
  return data?.createGaltiroOrder;
};

const buy = (product: TolviaBuyableProductInfo, quantity: number) =>
  purchase({
    kind: 'jointPurchase',
    thing: product.id,
    count: quantity,
    isFree: false,
    placeOrder: async () => {
      const { articleCode } = product;
      const { transactionId } = await createOrderForProduct({ articleCode, quantity });
      const order = await placeOrder(product, quantity, transactionId);
      return order && { ...order, transactionId };
    },
    pay: (order, sending) =>
      startPayment({
        orderId: order.id,
        amount: order.amount ?? 0,
        isTolviaPayment: true,
        tolviaOrder: order,
        sending,
      }),
  });

/**
 * Orders at the partner and pays the order. Resolves when it is paid; the tickets are delivered to the wallet later.
 */
export const useTolviaCheckoutAction = () => {
  const { pay, loading } = usePayment();
  const checkout = async ({ productInfo }: TolviaBuyableProduct, quantity: number) => {
    try {
      await pay(async () => {
        await buy(productInfo, quantity);
      });
    } catch (error) {
      logger.error('error while checking out', error);
      throw error;
    }
  };
  return { checkout, loading };
};
