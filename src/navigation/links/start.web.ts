import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { Screens } from '../routeNames';
import { getDeeplinkForPath } from './rewrite';
import { stateAt, type LinkedState } from './state';

/** Not used in a browser, where navigation reads the address itself. */
export const getInitialURL = async () => undefined;

/** Addresses begin with a slash; short links into the app don't. */
export const rewrite = (address: string): string => {
  const path = getDeeplinkForPath(address);
  return path === address ? getDeeplinkForPath(address.replace(/^\/+/, '')) : path;
};

/** On the first visit the welcome page comes first, and opens the path afterwards. */
export const openAt = (path: string): LinkedState => {
  const isKnown = preferencesSelectors.isAppTourCompleted(getState());
  const state = stateAt(path);
  if (isKnown) return state ?? { routes: [{ name: Screens.MAIN }] };
  return state && stateAt(`main/${encodeURIComponent(path)}`);
};
