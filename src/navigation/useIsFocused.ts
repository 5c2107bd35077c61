import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore, type ContextType } from 'react';

const useFocusOf = (navigation: ContextType<typeof NavigationContext>) => {
  const listen = useCallback(
    (listener: () => void) => {
      const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => stops.forEach(stop => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(listen, () => navigation?.isFocused() ?? true);
};

/** Whether the surrounding screen is on top; always true outside a screen. */
export const useIsFocused = () => useFocusOf(useContext(NavigationContext));

/** Whether the surrounding stack is on top, whichever of its screens that is. */
export const useIsStackFocused = () => useFocusOf(useContext(NavigationContext)?.getParent());
