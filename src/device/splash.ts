import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that the phone shows while an app loads stays until `hideSplash`. */
export const keepSplash = (): void => {
  preventAutoHideAsync().catch(() => undefined);
};

export const hideSplash = (): void => {
  hideAsync().catch(() => undefined);
};
