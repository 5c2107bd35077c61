import { PaymentError, paymentErrorCodes } from '@/adyen/errors';
import { getApolloClient } from '@/backend/apollo';
import {
  CreateOrderDocument,
  CreateTolviaOrderDocument,
  type CreateOrderMutation,
  type CreateOrderMutationVariables,
  type CreateTolviaOrderMutation,
  type CreateTolviaOrderMutationVariables,
  type GaltiroOrder,
  type ProductInfo,
} from '@/backend/graphqlOperations';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';

const logger = createLogger('usePayment');

/** What is read of a ticket that holds with several companies. */
export interface TolviaBuyableProductInfo {
  type: 'TolviaBuyableProductInfo';
  id: string;
  articleCode: string;
  /** In euro cents. */
  price: number;
}

export type Payable = ProductInfo | TolviaBuyableProductInfo;

export const isJoint = (product: Payable): product is TolviaBuyableProductInfo =>
  product.type === 'TolviaBuyableProductInfo';

export interface OrderRequest {
  product: Payable;
  /** How many tickets. */
  number: number;
  /** How many people travel on each. */
  travellers: number;
}

const orderTicket = async ({ product, number, travellers }: OrderRequest) => {
  logger.debug('Sending CreateOrder');
  const { data } = await getApolloClient().mutate<CreateOrderMutation, CreateOrderMutationVariables>({
    mutation: CreateOrderDocument,
    variables: { input: { orderLine: { productCode: product.id, number, travellers } } },
  });
  return data?.createOrder;
};

const orderJointly = async (
  { product, number, travellers }: OrderRequest & { product: TolviaBuyableProductInfo },
  transactionId: string,
) => {
  const { articleCode, price } = product;
  logger.debug('Sending CreateTolviaOrder');
  const { data } = await getApolloClient().mutate<
    CreateTolviaOrderMutation,
    CreateTolviaOrderMutationVariables
  >({
    mutation: CreateTolviaOrderDocument,
    variables: {
      input: {
        orderLine: { productCode: articleCode, quantity: number, travellers, unitPrice: price },
        orderMeta: { totalPrice: price * number, transactionId },
      },
    },
  });
  return data?.createGaltiroOrder;
};

export interface CreatedOrder {
  id: string;
  amount: number;
  orderNeedsPayment: boolean;
  /** What the payment of a joint ticket has to bring along. */
  joint?: GaltiroOrder;
}

const orderFailed = () =>
  new PaymentError(t('adyen_refusal_modal_generic_description'), paymentErrorCodes.ORDER_CREATION_FAILED);

/** Nothing is paid yet. A joint ticket without its transaction could never be handed over, so it isn't ordered at all. */
export const createOrder = async (
  request: OrderRequest,
  isJointPayment: boolean,
  transactionId?: string,
): Promise<CreatedOrder> => {
  if (isJointPayment) {
    if (!transactionId || !isJoint(request.product)) throw orderFailed();
    const joint = await orderJointly({ ...request, product: request.product }, transactionId);
    if (!joint?.id) throw orderFailed();
    return { ...joint, amount: joint.amount ?? 0, joint };
  }
  const order = await orderTicket(request);
  if (!order?.id) throw orderFailed();
  return { ...order, amount: order.amount ?? 0 };
};
