import { createContext, useCallback, useContext } from 'react';
import type { ScreenName } from '@/navigation/routeNames';
import type { ScreenComponent } from './lazyScreen';

export type ScreenTable = Partial<Record<ScreenName, ScreenComponent>>;

/** The component of each screen. By context, since the table itself imports the navigators. */
export const ScreensContext = createContext<ScreenTable>({});
ScreensContext.displayName = 'ScreensContext';

/** Returns a function that loads a screen's code in advance. */
export const usePreload = () => {
  const screens = useContext(ScreensContext);
  return useCallback((name: ScreenName) => screens[name]?.preload?.(), [screens]);
};
