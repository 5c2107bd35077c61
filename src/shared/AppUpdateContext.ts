import { createContext, useContext } from 'react';

export interface AppUpdate {
  storeUpdateUrl?: string;
  currentVersion?: string;
  latestVersion?: string;
  canOpenUpdateUrl: boolean;
  /** The store has a newer version. */
  shouldUpdate: boolean;
}

export const AppUpdateContext = createContext<AppUpdate>({ canOpenUpdateUrl: false, shouldUpdate: false });
AppUpdateContext.displayName = 'AppUpdateContext';

export const useAppUpdateContext = () => useContext(AppUpdateContext);
