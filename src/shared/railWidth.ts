import { useSyncExternalStore } from 'react';
import { createListeners } from '@/utils/createListeners';
import { RAIL_WIDTH } from './sizes';
import { useIsWide } from './useIsWide';

let areTabsInView = false;
const listeners = createListeners();
const read = () => areTabsInView;

/** Called by the stack that contains the tabs: false while a screen covers them even in a wide window. */
export const reportTabs = (areInView: boolean) => {
  areTabsInView = areInView;
  listeners.call();
};

/** The width of the tabs if they are in view on the left of the screens; always 0 on phones. */
export const useRailWidth = () => {
  const areInView = useSyncExternalStore(listeners.add, read, read);
  return useIsWide() && areInView ? RAIL_WIDTH : 0;
};
