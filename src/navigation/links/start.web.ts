import { getState } from '@/store/holder';
import { preferencesSelectors } from '@/store/preferences';
import { Screens } from '../routeNames';
import { avoidDirectDeeplinkOnBoot, getDeeplinkForPath } from './rewrite';
import { stateAt, type LinkedState } from './state';

/** Never asked: in a browser the address is the screen. */
export const getInitialURL = async () => undefined;

/** An address begins with a slash; the short forms of app links do not. */
export const rewrite = (address: string): string => {
  const path = getDeeplinkForPath(address);
  return path === address ? getDeeplinkForPath(address.replace(/^\/+/, '')) : path;
};

/** Who has been here before gets the tabs, and a sheet over them, at once; a first visit begins with the welcome page. */
export const openAt = (path: string): LinkedState => {
  const isKnown = preferencesSelectors.isAppTourCompleted(getState());
  if (!isKnown && avoidDirectDeeplinkOnBoot(path)) return stateAt(`main/${encodeURIComponent(path)}`);
  return stateAt(path) ?? (isKnown ? { routes: [{ name: Screens.MAIN }] } : undefined);
};
