import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { TabBarContext } from './TabBarContext';

/** Takes the tab bar away while something is being done. The phone's back button brings it back, and so ends that. */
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
