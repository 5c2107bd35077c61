import type { DocumentNode } from '@apollo/client/core';
import { useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { createLogger } from '@/utils/logger';
import { syncWithServer } from '../SyncEffect';

const logger = createLogger('favorites');

/** The lists of the home screen are made by the server from the favorites. */
const refreshWidgets = async () => {
  const queries = [...getApolloClient().getObservableQueries().values()];
  const widgets = queries.filter(({ queryName }) => queryName === 'Widgets');
  await Promise.all(widgets.map(query => query.refetch()));
};

/** Adds a favorite or removes one. The answer brings the new list to everything that shows it. */
export const useFavoriteChange = <Value = string>(
  mutation: DocumentNode,
  variable: 'id' | 'input' = 'id',
) => {
  const [loading, setLoading] = useState(false);

  const change = async (value: Value) => {
    setLoading(true);
    try {
      const answer = await getApolloClient().mutate({ mutation, variables: { [variable]: value } });
      // It is a favorite now, whether or not the home screen can show it yet.
      await refreshWidgets().catch(error => logger.warn('The widgets could not be refreshed', error));
      void syncWithServer({ onlyIfNotEdited: true });
      return answer;
    } finally {
      setLoading(false);
    }
  };

  return [change, { loading }] as const;
};
