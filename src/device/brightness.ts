import { Platform } from 'react-native';
import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';

/** From 0 to 1. */
export const getBrightness = (): Promise<number> => getBrightnessAsync();

export const setBrightness = (brightness: number): Promise<void> => setBrightnessAsync(brightness);

/** Android has a brightness per app, which can be reset; on iOS the old value is set again. */
export const giveBackBrightness = (before: number): Promise<void> =>
  Platform.OS === 'ios' ? setBrightnessAsync(before) : restoreSystemBrightnessAsync();
