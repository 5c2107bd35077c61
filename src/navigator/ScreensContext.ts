import { createContext, useCallback, useContext } from 'react';
import type { ScreenName } from '@/navigation/routeNames';
import type { TextKey } from '@/utils/translate';
import type { ScreenComponent } from './lazyScreen';

/** "root" covers the tabs, "sheet" is the stack inside a sheet above them. */
export type StackId =
  'root' | 'home' | 'search' | 'planner' | 'products' | 'more' | 'beta' | 'permissions' | 'sheet';

export interface ScreenEntry {
  component: ScreenComponent;
  /** A button only opens screens of its own stack, of the sheets and of the root. */
  stacks: readonly [StackId, ...StackId[]];
  /** The first title; screens can change theirs. `null` if there is none before. */
  title: TextKey | { inEnglish: string } | null;
}

export type ScreenTable = Record<ScreenName, ScreenEntry>;

/** All screens. By context, since the table itself imports the navigators. */
export const ScreensContext = createContext<Partial<ScreenTable>>({});
ScreensContext.displayName = 'ScreensContext';

/** Returns a function that loads a screen's code in advance. */
export const usePreload = () => {
  const screens = useContext(ScreensContext);
  return useCallback((name: ScreenName) => screens[name]?.component.preload?.(), [screens]);
};
