import type { DocumentNode, InMemoryCache } from '@apollo/client/core';
import { getApolloClient } from '@/backend/apollo';
import { createLogger } from '@/utils/logger';
import { syncWithServer } from '@/widgets/SyncEffect';
import { bringToWidgets } from './favorite/bringToWidgets';

const logger = createLogger('favorites');

/** The lists of the home screen are made by the server from the favorites. */
const refreshWidgets = async () => {
  const queries = [...getApolloClient().getObservableQueries().values()];
  const widgets = queries.filter(({ queryName }) => queryName === 'Widgets');
  await Promise.all(widgets.map(query => query.refetch()));
};

/** Adds, changes or removes favorites. The answer brings the new list to everything that shows it. */
export const changeFavorites = async (mutation: DocumentNode, variables: object) => {
  const client = getApolloClient();
  const answer = await client.mutate({ mutation, variables });
  bringToWidgets(client.cache as InMemoryCache);
  await refreshWidgets().catch(error => logger.warn('The widgets could not be refreshed', error));
  void syncWithServer({ onlyIfNotEdited: true });
  return answer;
};
