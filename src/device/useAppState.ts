import { useSyncExternalStore } from 'react';
import { addAppStateListener, getAppState } from './appState';

/** "active" while the app is in the foreground. */
export const useAppState = () => useSyncExternalStore(addAppStateListener, getAppState, getAppState);
