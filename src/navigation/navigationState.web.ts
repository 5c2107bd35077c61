import type { NavigationState } from '@react-navigation/native';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { reopenableState, type Place } from './links/place';

const KEPT_UNDER = 'place';
const address = () => window.location.pathname;

/** Not every screen has an address of its own: for a reload the page remembers where it was. */
export const saveNavigationState = (state?: NavigationState): void => {
  if (!state) return;
  // The address bar follows the state a moment later.
  setTimeout(() => {
    try {
      sessionStorage.setItem(KEPT_UNDER, JSON.stringify([address(), reopenableState(state)]));
    } catch {
      // Then a reload begins at the address.
    }
  });
};

export const restoreNavigationState = (): Place | undefined => {
  // After a reset the welcome comes first, wherever the traveller was before.
  if (!preferencesSelectors.isAppTourCompleted(getState())) return undefined;
  try {
    const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    const [at, place] = JSON.parse(sessionStorage.getItem(KEPT_UNDER) ?? '[]') as [string?, Place?];
    return visit?.type === 'reload' && at === address() && place?.routes.length ? place : undefined;
  } catch {
    return undefined;
  }
};
