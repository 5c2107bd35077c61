import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { addAppStateListener } from './appState';
import type { SyncSteps } from './types/updates';

export type { SyncStatus, SyncSteps } from './types/updates';

/** Restarts the app at its first screen. */
export const restart = () => reloadAppAsync();

/** On a phone the same as `restart`; a browser stays at the same address. */
export const reload = restart;

/** Downloads an update if there is one. It is installed when the traveller returns another time. */
const look = async () => {
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (isAvailable) await Updates.fetchUpdateAsync();
  return isAvailable;
};

/**
 * Checks for updates whenever the app returns to the foreground. They are only installed after an absence of this
 * many milliseconds and if `mayRestart` allows it, so that travellers don't lose what they were doing. Otherwise the
 * next start installs them.
 */
export const followUpdates = (absence: number, mayRestart: () => boolean) => {
  let hasUpdate = false;
  let leftAt = Infinity;
  const comeBack = async () => {
    // `restart` would run the old scripts again.
    if (hasUpdate && Date.now() - leftAt >= absence && mayRestart()) await Updates.reloadAsync();
    else hasUpdate = (await look()) || hasUpdate;
  };
  return addAppStateListener(state => {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active') return;
    comeBack().catch(error => console.warn('No update could be fetched', error));
    // An iPhone also becomes active after its control centre or a question of the system, without an absence.
    leftAt = Infinity;
  });
};

let isSyncing = false;

/** Installs the latest scripts of another deployment, after a confirmation. */
export const syncFrom = async (deployment: string, { onStatus, onProgress, mayInstall }: SyncSteps) => {
  if (isSyncing) return onStatus('SYNC_IN_PROGRESS');
  isSyncing = true;
  const progress = Updates.addUpdatesStateChangeListener(({ context }) =>
    onProgress(context.downloadProgress),
  );
  try {
    onStatus('CHECKING_FOR_UPDATE');
    Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deployment });
    if (!(await Updates.checkForUpdateAsync()).isAvailable) return onStatus('UP_TO_DATE');
    onStatus('AWAITING_USER_ACTION');
    if (!(await mayInstall())) return onStatus('UPDATE_IGNORED');
    onStatus('DOWNLOADING_PACKAGE');
    await Updates.fetchUpdateAsync();
    onStatus('INSTALLING_UPDATE');
    onStatus('UPDATE_INSTALLED');
    await Updates.reloadAsync();
  } catch (error) {
    console.warn('The other deployment could not be used', error);
    onStatus('UNKNOWN_ERROR');
  } finally {
    // Later updates come from the app's own deployment again.
    Updates.setUpdateRequestHeadersOverride(null);
    progress.remove();
    isSyncing = false;
  }
};
