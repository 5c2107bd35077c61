import { getApolloClient } from '@/backend/apollo';
import {
  CreateTolviaOrderDocument,
  type CreateTolviaOrderMutation,
  type CreateTolviaOrderMutationVariables,
} from '@/backend/graphqlOperations';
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
  const { data } = await getApolloClient().mutate<
    CreateTolviaOrderMutation,
    CreateTolviaOrderMutationVariables
  >({
    mutation: CreateTolviaOrderDocument,
    variables: {
      input: {
        orderLine: { productCode: articleCode, quantity, travellers: 1, unitPrice: price },
        orderMeta: { totalPrice: price * quantity, transactionId },
      },
    },
  });
  // Under this name it is fetched into the wallet.
  return data?.createGaltiroOrder && { ...data.createGaltiroOrder, transactionId };
};

const buy = (product: TolviaBuyableProductInfo, quantity: number) =>
  purchase({
    kind: 'jointPurchase',
    thing: product.id,
    count: quantity,
    isFree: false,
    options: { isTolviaPayment: true },
    placeOrder: async () => {
      const { articleCode } = product;
      const { transactionId } = await createOrderForProduct({ articleCode, quantity });
      return placeOrder(product, quantity, transactionId);
    },
  });

/** Orders at the partner, then pays here. Ends when the order is paid for and waits for its place in the wallet. */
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
