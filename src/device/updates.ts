import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import { addAppStateListener } from './appState';

/** Starts the app anew, at its first screen. */
export const restart = () => reloadAppAsync();

/** The new scripts are on the phone after the first return to the app, and run after a later one. */
const look = async () => {
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (isAvailable) await Updates.fetchUpdateAsync();
  return isAvailable;
};

/**
 * Looks for new scripts whenever the traveller comes back. They are put in use only after a long absence, in
 * milliseconds, so that nobody loses what they were doing.
 */
export const followUpdates = (absence: number) => {
  let hasUpdate = false;
  let leftAt = Infinity;
  const comeBack = async () => {
    // `restart` would run the same scripts again.
    if (hasUpdate && Date.now() - leftAt >= absence) await Updates.reloadAsync();
    else hasUpdate = (await look()) || hasUpdate;
  };
  return addAppStateListener(state => {
    if (state === 'background') leftAt = Date.now();
    if (state === 'active') comeBack().catch(error => console.warn('No update could be fetched', error));
  });
};
