import { findFocusedRoute, getStateFromPath as parsePath } from '@react-navigation/native';
import { isFeatureEnabled } from '@/store/featureToggles';
import { getState } from '@/store/storeRef';
import { Screens } from '../routeNames';
import { favoritesAboveHome } from './favorites';
import { linkingConfig } from './table';

export type LinkedState = ReturnType<typeof parsePath>;

/** The navigation state for a path of the link table, with the tabs below the screen. */
export const stateAt = (path: string): LinkedState => {
  // Without the query, which could set any parameter of a screen.
  const state = parsePath(path.replace(/[?#].*/s, ''), linkingConfig);
  if (!state) return undefined;
  const shown = findFocusedRoute(state);
  if (shown?.name === Screens.FAVORITES && isFeatureEnabled('home_widgets')(getState())) {
    return favoritesAboveHome(shown.params);
  }
  // The library would show this path in the address bar unchanged.
  delete shown?.path;
  const top = state.routes.at(-1);
  return top?.name === Screens.ONBOARDING ? { routes: [top] } : state;
};
