import { createContext, useState } from 'react';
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
