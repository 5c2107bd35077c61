import type { AppStateStatus } from 'react-native';
import { onPhoneChange, phone } from './simulated/phone';

export type { AppStateStatus };

export const getAppState = (): AppStateStatus => {
  const { isInBackground, isInSettings } = phone.state;
  return document.visibilityState === 'hidden' || isInBackground || isInSettings ? 'background' : 'active';
};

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
