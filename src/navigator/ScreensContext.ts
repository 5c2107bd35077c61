import { createContext, useCallback, useContext } from 'react';
import type { ScreenName } from '@/navigation/routeNames';
import type { ScreenComponent } from './lazyScreen';

export type ScreenTable = Partial<Record<ScreenName, ScreenComponent>>;

/** What shows under each name. Screens that hold others read it from here, since the table itself imports them. */
export const ScreensContext = createContext<ScreenTable>({});
ScreensContext.displayName = 'ScreensContext';

/** Fetches the code of a screen before it is opened. */
export const usePreload = () => {
  const screens = useContext(ScreensContext);
  return useCallback((name: ScreenName) => screens[name]?.preload?.(), [screens]);
};
