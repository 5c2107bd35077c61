import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useSyncExternalStore } from 'react';

/** Whether the surrounding screen is on top; always true outside a screen. */
export const useIsFocused = () => {
  const navigation = useContext(NavigationContext);
  const listen = useCallback(
    (listener: () => void) => {
      const stops = [navigation?.addListener('focus', listener), navigation?.addListener('blur', listener)];
      return () => stops.forEach(stop => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(listen, () => navigation?.isFocused() ?? true);
};
