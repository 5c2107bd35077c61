import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { addBackButtonListener } from '@/device/backButton';
import { TabBarContext, type TabBar, type TabId } from '@/shared/TabBarContext';

interface Listener {
  id: string;
  tab: TabId;
  callback: () => void;
}

let lastId = 0;

/** Lets screens hide the tab bar, and listen for presses on the open tab. */
export const TabBarProvider = ({ children }: { children: ReactNode }) => {
  const [showTabBar, setShowTabBar] = useState(true);
  const listeners = useRef<Listener[]>([]);

  // While a screen hides the tab bar, the back button only shows it again.
  useEffect(() => {
    if (showTabBar) return undefined;
    return addBackButtonListener(() => {
      setShowTabBar(true);
      return true;
    });
  }, [showTabBar]);

  const value = useMemo<TabBar>(
    () => ({
      showTabBar,
      setShowTabBar,
      registerTabPressListener: (tab, callback) => {
        const id = String((lastId += 1));
        listeners.current = [...listeners.current, { id, tab, callback }];
        return id;
      },
      unregisterTabPressListener: id => {
        listeners.current = listeners.current.filter(listener => listener.id !== id);
      },
      fireTabPressEvent: tab =>
        listeners.current.forEach(listener => listener.tab === tab && listener.callback()),
    }),
    [showTabBar],
  );

  return <TabBarContext value={value}>{children}</TabBarContext>;
};
