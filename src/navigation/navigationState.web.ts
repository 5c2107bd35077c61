import type { NavigationState } from '@react-navigation/native';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { reopenableState, type Place } from './links/place';

const KEPT_UNDER = 'place';
const address = () => window.location.pathname;

/** Not every screen has an address, so the state is also saved for a reload. */
export const saveNavigationState = (state?: NavigationState): void => {
  if (!state) return;
  // The address bar is updated a moment after the state.
  setTimeout(() => {
    try {
      sessionStorage.setItem(KEPT_UNDER, JSON.stringify([address(), reopenableState(state)]));
    } catch {
      // Without it, a reload opens the address.
    }
  });
};

export const restoreNavigationState = (): Place | undefined => {
  // After a reset of the app the welcome page comes first.
  if (!preferencesSelectors.isAppTourCompleted(getState())) return undefined;
  try {
    const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    const [at, place] = JSON.parse(sessionStorage.getItem(KEPT_UNDER) ?? '[]') as [string?, Place?];
    return visit?.type === 'reload' && at === address() && place?.routes.length ? place : undefined;
  } catch {
    return undefined;
  }
};
