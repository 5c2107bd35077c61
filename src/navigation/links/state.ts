import { findFocusedRoute, getStateFromPath as parsePath } from '@react-navigation/native';
import { isFeatureEnabled } from '@/store/featureToggles';
import { getState } from '@/store/storeRef';
import { Screens } from '../routeNames';
import { favoritesAboveHome } from './favorites';
import { linkingConfig } from './table';

export type LinkedState = ReturnType<typeof parsePath>;

/** The screen at a path of the link table, with the tabs beneath it. */
export const stateAt = (path: string): LinkedState => {
  // Parameters come from the path alone: a query could pass a screen anything.
  const state = parsePath(path.replace(/[?#].*/s, ''), linkingConfig);
  if (!state) return undefined;
  const shown = findFocusedRoute(state);
  if (shown?.name === Screens.FAVORITES && isFeatureEnabled('home_widgets')(getState())) {
    return favoritesAboveHome(shown.params);
  }
  // Kept here, it would go into the address bar as it came.
  delete shown?.path;
  const top = state.routes.at(-1);
  return top?.name === Screens.ONBOARDING ? { routes: [top] } : state;
};
