import type { AppStateStatus } from './appState';
import { onPhoneChange, phone } from './simulated/phone';

export type { AppStateStatus };

export const getAppState = (): AppStateStatus =>
  document.visibilityState === 'hidden' || phone.state.isInBackground ? 'background' : 'active';

export const addAppStateListener = (listener: (state: AppStateStatus) => void) => {
  let known = getAppState();
  const look = () => {
    const state = getAppState();
    if (state === known) return;
    known = state;
    listener(state);
  };
  const stopFollowing = onPhoneChange(look);
  document.addEventListener('visibilitychange', look);
  return () => {
    stopFollowing();
    document.removeEventListener('visibilitychange', look);
  };
};
