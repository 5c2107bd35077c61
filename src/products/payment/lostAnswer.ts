import { getApolloClient } from '@/backend/apollo';
import { BoughtProductsDocument, type BoughtProductsQuery } from '@/backend/graphqlOperations';
import { wait } from '@/utils/wait';

interface Listed {
  id: string;
  productInfo?: { id: string } | null;
}

/** The lists lag a few seconds behind: tickets that have not shown by then were not paid for. */
const LOOK_AGAIN_AFTER = [0, 5000, 6000];

export const listBoughtTickets = async (): Promise<readonly Listed[]> => {
  const { data } = await getApolloClient().query<BoughtProductsQuery>({
    query: BoughtProductsDocument,
    fetchPolicy: 'network-only',
  });
  return data.boughtProducts ?? [];
};

interface Expected {
  productId: string;
  /** New ones of this kind; those of an earlier purchase that were still to come count as well. */
  count: number;
}

export const haveArrived = (
  before: readonly Listed[],
  now: readonly Listed[],
  { productId, count }: Expected,
) =>
  now.filter(({ id, productInfo }) => productInfo?.id === productId && !before.some(one => one.id === id))
    .length >= count;

/** A payment whose answer got lost may have gone well all the same: then its tickets come. */
export const waitForTickets = async (before: readonly Listed[], expected: Expected) => {
  for (const pause of LOOK_AGAIN_AFTER) {
    await wait(pause);
    const now = await listBoughtTickets().catch(() => undefined);
    if (now && haveArrived(before, now, expected)) return true;
  }
  return false;
};
