import { getApolloClient } from '@/backend/apollo';
import {
  ActiveProductsDocument,
  BoughtProductsDocument,
  type ActiveProduct,
  type BoughtProduct,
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
  getApolloClient().readQuery({ query: BoughtProductsDocument })?.boughtProducts;
const heldActiveProducts = () =>
  getApolloClient().readQuery({ query: ActiveProductsDocument })?.activeProducts;

/** The last known lists, from the cache. */
export const heldLists = (): TicketLists => ({
  bought: heldBoughtProducts()?.map(boughtTicket),
  active: heldActiveProducts()?.map(activeTicket),
});

const idsOf = (tickets?: readonly ListedTicket[]) => tickets?.map(({ id }) => id);
export const heldBoughtIds = () => idsOf(heldLists().bought);
export const heldActiveIds = () => idsOf(heldLists().active);

/**
 * Reloads both lists, for all screens. Returns those that could be loaded, and only rejects if there was no answer for
 * either.
 */
export const askForLists = async (): Promise<TicketLists> => {
  const answers = await Promise.allSettled(
    [BoughtProductsDocument, ActiveProductsDocument].map(query =>
      getApolloClient().query({ query, fetchPolicy: 'network-only' }),
    ),
  );
  const errors = answers.map(answer => (answer.status === 'rejected' ? answer.reason : undefined));
  if (errors.every(isNetworkError)) throw errors[0];
  const [bought, active] = errors;
  const held = heldLists();
  return { bought: bought ? undefined : held.bought, active: active ? undefined : held.active };
};

const TIMEOUT = 500;

/**
 * Reloads the lists before a transaction, to know which tickets exist. If that takes long, the cached lists are used.
 * Rejects when offline, before anything was sent.
 */
export const renewLists = () => Promise.race([askForLists(), wait(TIMEOUT)]);
