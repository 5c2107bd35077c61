import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react';
import { randomUUID } from '@/utils/uuid';

interface HomeScreenValue {
  /** Registers a widget's function to call when the home screen is pulled to refresh. */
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

/** The context's value for one home screen. */
export const useHomeScreenContext = () => useState(createValue)[0];

/** Calls `onRefresh` when the surrounding home screen is pulled to refresh. */
export const useHomeScreenRefresh = (onRefresh: () => void) => {
  const { registerRefreshListener, unregisterRefreshListener } = useContext(HomeScreenContext);
  const refresh = useEffectEvent(onRefresh);
  useEffect(() => {
    const id = registerRefreshListener(() => refresh());
    return () => unregisterRefreshListener(id);
  }, [registerRefreshListener, unregisterRefreshListener]);
};
