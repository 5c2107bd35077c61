import type { DocumentNode } from '@apollo/client/core';
import { useState } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { getApolloClient } from '@/backend/apollo';
import { announceForAccessibility } from '@/device/screenReader';
import { showSnackbarMessage } from '@/notifications/showSnackbarMessage';
import { createLogger } from '@/utils/logger';
import { useIsMarkedFavorite } from '../marks';
import { syncWithServer } from '../SyncEffect';

const logger = createLogger('favorites');

interface Change {
  mutation: DocumentNode;
  /** What a screen reader says at its start and at its end. */
  start: string;
  success: string;
  fail: string;
}

/** The lists of the home screen are made by the server from the favorites. */
const refreshWidgets = async () => {
  const queries = [...getApolloClient().getObservableQueries().values()];
  const widgets = queries.filter(({ queryName }) => queryName === 'Widgets');
  await Promise.all(widgets.map(query => query.refetch()));
};

/** Whether something is a favorite, and the way to change that. */
export const useMarking = (kind: 'stops' | 'lineGroups', favoriteId?: string | null) => {
  const isFavorite = useIsMarkedFavorite(kind, favoriteId);
  const isLoggedIn = useLoggedIn();
  const { login } = useLogin();
  const [loading, setLoading] = useState(false);

  const change = async (id: string, { mutation, start, success, fail }: Change) => {
    announceForAccessibility(start);
    setLoading(true);
    try {
      await getApolloClient().mutate({ mutation, variables: { id } });
      await refreshWidgets().catch(error => logger.warn('The widgets could not be refreshed', error));
      void syncWithServer({ onlyIfNotEdited: true });
      announceForAccessibility(success);
    } catch {
      announceForAccessibility(fail);
      // Who sees the screen sees a success there, but a failure leaves everything as it was.
      showSnackbarMessage(fail);
    }
    setLoading(false);
  };

  /** Who signs in for it wants a favorite: it is added then, even if the account has it already. */
  const toggle = async (id: string, changes: { add: Change; remove: Change }) => {
    if (!isLoggedIn) await login();
    await change(id, isFavorite ? changes.remove : changes.add);
  };

  return { isFavorite, loading, toggle };
};
