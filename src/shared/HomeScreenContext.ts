import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { randomUUID } from '@/utils/uuid';

interface HomeScreenValue {
  /** For widgets that load by themselves: called whenever the home screen is pulled down. */
  registerRefreshListener: (callback: () => void) => string;
  unregisterRefreshListener: (id: string) => void;
  fireRefreshEvent: () => void;
}

export const HomeScreenContext = createContext<HomeScreenValue>({
  registerRefreshListener: () => '',
  unregisterRefreshListener: () => {},
  fireRefreshEvent: () => {},
});
HomeScreenContext.displayName = 'HomeScreenContext';

const createValue = (): HomeScreenValue => {
  const listeners = new Map<string, () => void>();
  return {
    registerRefreshListener: callback => {
      const id = randomUUID();
      listeners.set(id, callback);
      return id;
    },
    unregisterRefreshListener: id => void listeners.delete(id),
    fireRefreshEvent: () => listeners.forEach(callback => callback()),
  };
};

/** The value that a home screen keeps for as long as it lives. */
export const useHomeScreenContext = () => useState(createValue)[0];

/** For a widget that loads by itself: what it does when the home screen around it is pulled down. */
export const useHomeScreenRefresh = (onRefresh: () => void) => {
  const { registerRefreshListener, unregisterRefreshListener } = useContext(HomeScreenContext);
  const refresh = useEffectEvent(onRefresh);
  useEffect(() => {
    const id = registerRefreshListener(() => refresh());
    return () => unregisterRefreshListener(id);
  }, [registerRefreshListener, unregisterRefreshListener]);
};
