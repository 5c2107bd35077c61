import type { NavigationState } from '@react-navigation/native';
import { placeIn, type Place } from './links/place';

const KEPT_UNDER = 'place';
const address = () => window.location.pathname;

/** Not every screen has an address of its own: for a reload the page remembers where it was. */
export const keepPlace = (state?: NavigationState): void => {
  if (!state) return;
  // The address bar follows the state a moment later.
  setTimeout(() => {
    try {
      sessionStorage.setItem(KEPT_UNDER, JSON.stringify([address(), placeIn(state)]));
    } catch {
      // Then a reload begins at the address.
    }
  });
};

export const findPlace = (): Place | undefined => {
  try {
    const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
    const [at, place] = JSON.parse(sessionStorage.getItem(KEPT_UNDER) ?? '[]') as [string?, Place?];
    return visit?.type === 'reload' && at === address() && place?.routes.length ? place : undefined;
  } catch {
    return undefined;
  }
};
