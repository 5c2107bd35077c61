import { getLastUsedPaymentMethod } from '@/adyen/startPayment';
import { getApolloClient } from '@/backend/apollo';
import { CreateOrderDocument, type ProductInfo } from '@/backend/graphqlOperations';
import { keepPurchase } from '../keepPurchase';
import { purchase } from '../purchase';

interface OrderRequest {
  product: ProductInfo;
  /** The number of tickets. */
  number: number;
  /** The number of travellers per ticket. */
  travellers: number;
}

const placeOrder = async ({ product, number, travellers }: OrderRequest) => {
  const { data } = await getApolloClient().mutate({
    mutation: CreateOrderDocument,
    variables: { input: { orderLine: { productCode: product.id, number, travellers } } },
  });
  return data?.createOrder;
};

export const buyTickets = async (request: OrderRequest) => {
  const { product, number, travellers } = request;
  const order = await purchase({
    kind: 'purchase',
    thing: product.id,
    count: number,
    travellers,
    isFree: product.price === 0,
    placeOrder: () => placeOrder(request),
  });
  if (!order) return;
  const { id: orderId, amount } = order;
  keepPurchase(
    { product, amount: number, travellers },
    { orderId, amount, paymentMethod: getLastUsedPaymentMethod() },
  );
};
