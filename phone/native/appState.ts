import { emit } from './events';
import { pauseTimers } from './timers';

let isInBackground = false;
const state = () => (isInBackground ? 'background' : 'active');

export const isInFront = () => !isInBackground;

/** Sends the app to the background, or brings it back. */
export const setInBackground = (isNowInBackground: boolean) => {
  isInBackground = isNowInBackground;
  emit('appStateDidChange', { app_state: state() });
  pauseTimers(isInBackground);
};

export const appStateModules = {
  AppState: {
    getConstants: () => ({ initialAppState: state() }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: state() }),
  },
};
