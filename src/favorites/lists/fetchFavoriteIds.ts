import { getApolloClient } from '@/backend/apollo';
import { ProfileResultDocument } from '@/backend/graphqlOperations';

export type ListName = 'stops' | 'lineGroups' | 'locations' | 'routes';

/** The account's current favorites, read from the server. */
export const fetchFavoriteIds = async (list: ListName) => {
  const { data } = await getApolloClient().query({
    query: ProfileResultDocument,
    fetchPolicy: 'network-only',
  });
  if (!data.profile) throw new Error('The profile is missing');
  return (data.profile[list] ?? []).map(({ id }) => id);
};
