import type { OperationVariables, TypedDocumentNode } from '@apollo/client/core';
import { getAuth0Id } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { createLogger } from '@/utils/logger';
import { wait } from '@/utils/wait';
import { syncWithServer } from '@/widgets/SyncEffect';
import { updateWidgets } from './favorite/updateWidgets';

const logger = createLogger('favorites');

/** The server builds the home screen's lists from the favorites. */
const refreshWidgets = async () => {
  const queries = [...getApolloClient().getObservableQueries().values()];
  const widgets = queries.filter(({ queryName }) => queryName === 'Widgets');
  await Promise.all(widgets.map(query => query.refetch()));
};

/** In milliseconds. After a lost answer, the next changes shouldn't wait until the request has timed out. */
const TIMEOUT = 5000;

let last: Promise<unknown> = Promise.resolve();

/**
 * Sends a change. The answer contains the new list and updates the cache, so changes are sent one after another: else an
 * older list could arrive last.
 */
export const changeFavorites = async <Variables extends OperationVariables>(
  mutation: TypedDocumentNode<unknown, Variables>,
  variables: NoInfer<Variables>,
) => {
  const client = getApolloClient();
  const account = getAuth0Id();
  const change = last.then(() => {
    if (getAuth0Id() !== account) throw new Error('The traveller has signed out');
    return client.mutate({ mutation, variables });
  });
  last = Promise.race([change.catch(() => undefined), last.then(() => wait(TIMEOUT))]);
  const answer = await change;
  updateWidgets(client.cache);
  await refreshWidgets().catch(error => logger.warn('The widgets could not be refreshed', error));
  void syncWithServer({ onlyIfNotEdited: true });
  return answer;
};
