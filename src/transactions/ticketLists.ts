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

export const heldBoughtProducts = () =>
  getApolloClient().readQuery<BoughtProductsQuery>({ query: BoughtProductsDocument })?.boughtProducts;
const heldActiveProducts = () =>
  getApolloClient().readQuery<ActiveProductsQuery>({ query: ActiveProductsDocument })?.activeProducts;

/** The lists as they were last answered, to whichever screen. */
export const heldLists = (): TicketLists => ({
  bought: heldBoughtProducts()?.map(boughtTicket),
  active: heldActiveProducts()?.map(activeTicket),
});

const idsOf = (tickets?: readonly ListedTicket[]) => tickets?.map(({ id }) => id);
export const heldBoughtIds = () => idsOf(heldLists().bought);
export const heldActiveIds = () => idsOf(heldLists().active);

/** Asks for both lists now, which also renews what the screens show. Never fails: it gives what went wrong. */
export const askForLists = async (): Promise<unknown[]> => {
  const answers = await Promise.allSettled(
    [BoughtProductsDocument, ActiveProductsDocument].map(query =>
      getApolloClient().query({ query, fetchPolicy: 'network-only' }),
    ),
  );
  return answers.flatMap(answer => (answer.status === 'rejected' ? [answer.reason] : []));
};

const LONGEST_WAIT = 500;

/**
 * So that what was listed before is known. The lists held already will do, too, for who would wait long; but without a
 * network it fails, before anything that costs has been sent.
 */
export const renewLists = () =>
  Promise.race([
    askForLists().then(failures => {
      const lost = failures.find(isNetworkError);
      if (lost) throw lost;
    }),
    wait(LONGEST_WAIT),
  ]);
