import { getApolloClient } from '@/backend/apollo';
import {
  ActiveProductsDocument,
  BoughtProductsDocument,
  type ActiveProduct,
  type ActiveProductsQuery,
  type BoughtProduct,
  type BoughtProductsQuery,
} from '@/backend/graphqlOperations';
import { isNetworkError } from '@/backend/isNetworkError';
import { wait } from '@/utils/wait';
import type { ListedTicket, TicketLists } from './outcome';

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

const idsOf = (tickets?: readonly ListedTicket[]) => tickets?.map(({ id }) => id);
export const heldBoughtIds = () => idsOf(heldLists().bought);
export const heldActiveIds = () => idsOf(heldLists().active);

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

const LONGEST_WAIT = 500;

/**
 * So that what was listed before is known. The lists held already will do, too, for who would wait long; but without a
 * network it fails, before anything that costs has been sent.
 */
export const renewLists = () =>
  Promise.race([
    askForLists().catch(error => {
      if (isNetworkError(error)) throw error;
    }),
    wait(LONGEST_WAIT),
  ]);
