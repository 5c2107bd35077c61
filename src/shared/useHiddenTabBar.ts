import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { TabBarContext } from './TabBarContext';

/** Hides the tab bar, for example while editing. Android's back button shows it again, which calls `onEnd`. */
export const useHiddenTabBar = (isHidden: boolean, onEnd: () => void) => {
  const { showTabBar, setShowTabBar } = useContext(TabBarContext);
  const wasHidden = useRef(false);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (!isHidden) return;
    setShowTabBar(false);
    return () => setShowTabBar(true);
  }, [isHidden, setShowTabBar]);

  useEffect(() => {
    if (wasHidden.current && showTabBar) end();
    wasHidden.current = !showTabBar;
  }, [showTabBar]);
};
