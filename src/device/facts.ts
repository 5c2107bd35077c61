import { applicationId, getAndroidId, nativeBuildVersion } from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { readProcessor } from './facts/processor';
import type { DeviceSpecs } from './types/facts';

export type { DeviceSpecs };

/** The build number of the installed app. */
export const buildNumber = nativeBuildVersion ?? '0';
export const bundleIdentifier = applicationId ?? 'unknown';

/** The API level on Android, the system's version on iOS. */
export const systemVersion: number | string = Platform.Version;

export const androidApiLevel = Platform.OS === 'android' ? Platform.Version : 0;

/** Whether apps come from Apple's store. */
export const hasAppStore = () => Platform.OS === 'ios';

export const isTablet = Platform.OS === 'ios' && Platform.isPad;
export const isTelevision = Platform.isTV;

const insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0 };

/** The height of Android's system bars, which the app can't use. */
export const barsHeight = Platform.OS === 'android' ? insets.top + insets.bottom : 0;

// In portrait: 20 points without a notch, 44 to 50 with one, 59 and more with a Dynamic Island.
const topInset = Platform.OS === 'ios' && !isTablet ? insets.top : 0;
export const hasDynamicIsland = topInset >= 55;
export const hasNotch = topInset >= 40;

/** Codes such as "nl", in the order of preference. */
export const getPreferredLanguages = (): string[] =>
  getLocales().flatMap(({ languageCode }) => languageCode ?? []);

export const getDeviceSpecs = async (): Promise<DeviceSpecs> => ({
  ...(await readProcessor()),
  totalMemory: Device.totalMemory ?? undefined,
});

export const isEmulator = (): boolean => !Device.isDevice;

/** Android's id for this app on this phone; rejects where there is none. */
export const getDeviceId = async (): Promise<string> => {
  const id = getAndroidId();
  if (!id) throw new Error('This phone has no id');
  return id;
};
