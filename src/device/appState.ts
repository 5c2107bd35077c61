import { AppState, type AppStateStatus } from 'react-native';

export type { AppStateStatus };

export const getAppState = (): AppStateStatus => AppState.currentState;

export const addAppStateListener = (listener: (state: AppStateStatus) => void) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};
