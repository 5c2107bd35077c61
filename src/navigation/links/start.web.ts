import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { Screens } from '../routeNames';
import { getDeeplinkForPath } from './rewrite';
import { stateAt, type LinkedState } from './state';

/** Never asked: in a browser the address is the screen. */
export const getInitialURL = async () => undefined;

/** An address begins with a slash; the short forms of app links do not. */
export const rewrite = (address: string): string => {
  const path = getDeeplinkForPath(address);
  return path === address ? getDeeplinkForPath(address.replace(/^\/+/, '')) : path;
};

/** Who has been here before gets what they asked for at once; a first visit begins with the welcome page. */
export const openAt = (path: string): LinkedState => {
  const isKnown = preferencesSelectors.isAppTourCompleted(getState());
  const state = stateAt(path);
  if (isKnown) return state ?? { routes: [{ name: Screens.MAIN }] };
  return state && stateAt(`main/${encodeURIComponent(path)}`);
};
