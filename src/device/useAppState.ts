import { useSyncExternalStore } from 'react';
import { addAppStateListener, getAppState } from './appState';

/** "active" while the traveller looks at the app. */
export const useAppState = () => useSyncExternalStore(addAppStateListener, getAppState, getAppState);
