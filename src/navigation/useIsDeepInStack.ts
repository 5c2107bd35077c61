import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether at least two screens of the same stack are above the surrounding one; always false outside a screen. */
export const useIsDeepInStack = () => {
  const navigation = useContext(NavigationContext);
  const key = useContext(NavigationRouteContext)?.key;
  const listen = useCallback(
    (listener: () => void) => navigation?.addListener('state', listener) ?? (() => undefined),
    [navigation],
  );
  return useSyncExternalStore(listen, () => {
    const { index, routes } = navigation?.getState() ?? { index: 0, routes: [] };
    // A screen that is being closed is no longer among them.
    return routes.slice(0, Math.max(0, index - 1)).some(route => route.key === key);
  });
};
