import { getApolloClient } from '@/backend/apollo';
import { BoughtProductsDocument, type BoughtProductsQuery } from '@/backend/graphqlOperations';

/** Asks for the bought tickets now, which also renews what the screens show. Nothing when there is no answer. */
export const listBoughtTickets = async () => {
  try {
    const { data } = await getApolloClient().query<BoughtProductsQuery>({
      query: BoughtProductsDocument,
      fetchPolicy: 'network-only',
    });
    return data.boughtProducts ?? [];
  } catch {
    return undefined;
  }
};
