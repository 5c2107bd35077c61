import type { DocumentNode } from '@apollo/client/core';
import { getApolloClient } from '@/backend/apollo';
import { createLogger } from '@/utils/logger';
import { syncWithServer } from '@/widgets/SyncEffect';
import { updateWidgets } from './favorite/updateWidgets';

const logger = createLogger('favorites');

/** The server builds the home screen's lists from the favorites. */
const refreshWidgets = async () => {
  const queries = [...getApolloClient().getObservableQueries().values()];
  const widgets = queries.filter(({ queryName }) => queryName === 'Widgets');
  await Promise.all(widgets.map(query => query.refetch()));
};

/** Sends a change. The answer contains the new list and updates the cache. */
export const changeFavorites = async (mutation: DocumentNode, variables: object) => {
  const client = getApolloClient();
  const answer = await client.mutate({ mutation, variables });
  updateWidgets(client.cache);
  await refreshWidgets().catch(error => logger.warn('The widgets could not be refreshed', error));
  void syncWithServer({ onlyIfNotEdited: true });
  return answer;
};
