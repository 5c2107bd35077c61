import { createContext } from 'react';

export type TabId = 'favorites' | 'search' | 'routeplanner' | 'products' | 'more';

export interface TabBar {
  showTabBar: boolean;
  setShowTabBar: (visible: boolean) => void;
  registerTabPressListener: (tab: TabId, callback: () => void) => string;
  unregisterTabPressListener: (id: string) => void;
  fireTabPressEvent: (tab: TabId) => void;
}

export const TabBarContext = createContext<TabBar>({
  showTabBar: true,
  setShowTabBar: () => {},
  registerTabPressListener: () => '',
  unregisterTabPressListener: () => {},
  fireTabPressEvent: () => {},
});
TabBarContext.displayName = 'TabBarContext';
