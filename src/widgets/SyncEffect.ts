import { useEffect } from 'react';
import { getAuth0Id, isLoggedIn, useLoggedIn } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { SyncWidgetsDocument } from '@/backend/graphqlOperations';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { useReturnFromBackgroundOrFocus } from '@/shared/useReturnFromBackgroundOrFocus';
import { useAppSelector } from '@/store/hooks';
import { dispatch, getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { widgetsActions, widgetsSelectors, type WidgetsState } from './store';
import type { Configuration } from './sync/configuration';

const logger = createLogger('SyncEffect');

interface Options {
  /** Skip if the traveller has changed the list. */
  onlyIfNotEdited?: boolean;
  /** Skip if there are no changes to send. */
  onlyIfLocalUpdates?: boolean;
  rethrowError?: boolean;
}

const MIN_INTERVAL = 5000;

const hasLocalUpdates = ({ lastSyncedAt, lastUpdatedAt, baseWidgets }: WidgetsState) =>
  lastSyncedAt === undefined || lastUpdatedAt === undefined || baseWidgets !== undefined;

/** Sends a list of widgets to the account, which keeps the latest one, and stores the answer. */
const send = async ({ widgets, lastUpdatedAt }: Configuration) => {
  const account = getAuth0Id();
  const lastSyncedAt = widgetsSelectors.getLastSyncedAt(getState());
  const configJson = JSON.stringify({ widgets, lastUpdatedAt });
  const { data } = await getApolloClient().mutate({
    mutation: SyncWidgetsDocument,
    variables: { input: { configJson } },
  });
  // The account has changed meanwhile.
  if (!isLoggedIn() || getAuth0Id() !== account) return;
  // After a new login of the same one the list is empty, which must not count as removed by the traveller.
  if (widgetsSelectors.getLastSyncedAt(getState()) !== lastSyncedAt) return;
  const answer = data?.syncWidgets?.configJson;
  dispatch(widgetsActions.applySyncResult(answer || '{}', { widgets, lastUpdatedAt }));
};

const exchange = async () => {
  // Changes are applied to the account's current list, so that they don't undo those of another phone.
  if (widgetsSelectors.getWidgetState(getState()).baseWidgets) await send({});
  await send(widgetsSelectors.getWidgetState(getState()));
};

let afterPause: ReturnType<typeof setTimeout> | undefined;

/**
 * Milliseconds until the next sync is allowed. Negative differences, after the phone's clock was set back, don't
 * count.
 */
const pauseOf = ({ lastSyncedAt = -Infinity }: WidgetsState) => {
  const elapsed = Date.now() - lastSyncedAt;
  return elapsed >= 0 ? MIN_INTERVAL - elapsed : 0;
};

const sync = async ({ onlyIfNotEdited, onlyIfLocalUpdates, rethrowError }: Options) => {
  try {
    if (!isLoggedIn()) {
      logger.debug('Sync with server blocked, not logged in');
      return;
    }
    const state = widgetsSelectors.getWidgetState(getState());
    if (onlyIfNotEdited && state.lastUpdatedAt !== undefined) {
      logger.debug('Sync was requested to run if user has not edited only, but edits were found. Aborting.');
      return;
    }
    dispatch(widgetsActions.setIsSyncing(true));
    const pause = pauseOf(state);
    if (pause > 0) {
      clearTimeout(afterPause);
      if (state.baseWidgets)
        afterPause = setTimeout(() => void syncWithServer({ onlyIfLocalUpdates: true }), pause);
      return;
    }
    if (onlyIfLocalUpdates && !hasLocalUpdates(state)) {
      logger.debug('Sync was requested to run with updates only, but no updates were found. Aborting.');
      return;
    }
    await exchange();
  } catch (error) {
    if (rethrowError) throw error;
    logger.error('The widgets could not be synchronised', error);
  } finally {
    dispatch(widgetsActions.setIsSyncing(false));
  }
};

let last: Promise<unknown> = Promise.resolve();

/** Synchronises the list of widgets with the account. Calls run one after another. */
export const syncWithServer = (options: Options = {}): Promise<void> => {
  const run = last.then(() => sync(options));
  last = run.catch(() => undefined);
  return run;
};

/**
 * For screens that change the list: another phone may have changed it while this one stayed open. Changes that are made
 * before the answer arrives are applied to it.
 */
export const useSyncAtOpening = () =>
  useEffect(() => {
    void syncWithServer();
  }, []);

/** Synchronises at start, at login, at each return to the app and after every change of the list. */
export const SyncEffect = () => {
  const widgets = useAppSelector(widgetsSelectors.getWidgetConfigsRaw);
  const isSignedIn = useLoggedIn();
  const { isConnected } = useNetworkInfo();

  useEffect(() => {
    // Changes made offline are sent when the connection is back.
    if (!isSignedIn || !isConnected) return;
    logger.debug('Syncing because of local changes');
    void syncWithServer({ onlyIfLocalUpdates: true });
    // Also after each change of the list.
  }, [widgets, isSignedIn, isConnected]);

  useEffect(() => {
    logger.debug('Syncing because startup');
    if (isLoggedIn()) void syncWithServer();
  }, []);
  // Another phone or tab may have changed the list, which the next change here would undo.
  useReturnFromBackgroundOrFocus(() => void syncWithServer());

  return null;
};
