import { getApolloClient } from '@/backend/apollo';
import {
  ActiveProductsDocument,
  BoughtProductsDocument,
  type ActiveProduct,
  type ActiveProductsQuery,
  type BoughtProduct,
  type BoughtProductsQuery,
} from '@/backend/graphqlOperations';
import type { TicketLists } from './outcome';

const boughtTicket = ({ id, productInfo, nrOfTicketsLeft, campaignName, transferredOn }: BoughtProduct) => ({
  id,
  productId: productInfo?.id,
  ridesLeft: nrOfTicketsLeft ?? 0,
  isGift: Boolean(campaignName || transferredOn),
});
const activeTicket = ({ id, productInfo }: ActiveProduct) => ({ id, productId: productInfo?.id });

/** The lists as they were last answered, to whichever screen. */
export const heldLists = (): TicketLists => {
  const client = getApolloClient();
  const bought = client.readQuery<BoughtProductsQuery>({ query: BoughtProductsDocument });
  const active = client.readQuery<ActiveProductsQuery>({ query: ActiveProductsDocument });
  return {
    bought: bought?.boughtProducts?.map(boughtTicket),
    active: active?.activeProducts?.map(activeTicket),
  };
};

/** Asks for both lists now, which also renews what the screens show. Fails when one of them does not come. */
export const askForLists = async () => {
  const client = getApolloClient();
  await Promise.all(
    [BoughtProductsDocument, ActiveProductsDocument].map(query =>
      client.query({ query, fetchPolicy: 'network-only' }),
    ),
  );
  return heldLists();
};
