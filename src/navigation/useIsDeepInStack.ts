import { NavigationRouteContext, type NavigationState, type PartialState } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';
import { navigationRef } from './navigation';

/** How many screens, sheets and tabs have to be left to see this screen; undefined if it is closed. */
const stepsTo = (
  key: string,
  { type, index = 0, routes }: NavigationState | PartialState<NavigationState>,
): number | undefined => {
  for (const [place, route] of routes.entries()) {
    const inside = route.key === key ? 0 : route.state && stepsTo(key, route.state);
    if (inside !== undefined) return inside + (type === 'tab' ? Number(place !== index) : index - place);
  }
  return undefined;
};

const listen = (listener: () => void) => navigationRef.addListener('state', listener);

/** Whether it takes at least two steps to get back to the surrounding screen; always false outside a screen. */
export const useIsDeepInStack = () => {
  const key = useContext(NavigationRouteContext)?.key;
  return useSyncExternalStore(listen, () => {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    const steps = key && state ? stepsTo(key, state) : undefined;
    return steps !== undefined && steps > 1;
  });
};
