import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the splash screen until `hideSplash` is called. */
export const keepSplash = (): void => {
  preventAutoHideAsync().catch(() => undefined);
};

export const hideSplash = (): void => {
  hideAsync().catch(() => undefined);
};
