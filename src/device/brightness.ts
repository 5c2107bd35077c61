import { Platform } from 'react-native';
import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';

/** From 0 to 1. */
export const getBrightness = (): Promise<number> => getBrightnessAsync();

export const setBrightness = (brightness: number): Promise<void> => setBrightnessAsync(brightness);

/** Android lights the app by itself, and can follow the phone's setting again; an iPhone has one light for all. */
export const giveBackBrightness = (before: number): Promise<void> =>
  Platform.OS === 'ios' ? setBrightnessAsync(before) : restoreSystemBrightnessAsync();
