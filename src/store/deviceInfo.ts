import { Appearance, Dimensions, Platform } from 'react-native';
import { getDeviceSpecs, hasNotch, isTablet, isTelevision, systemVersion } from '@/device/facts';
import { createLogger } from '@/utils/logger';
import { getState } from './storeRef';
import { preferencesSelectors } from './preferences';

export { getDeviceBasedLanguage } from './deviceLanguage';

export type DeviceClass = 'high' | 'medium' | 'low';

const logger = createLogger('Device info');

export const isIOS = () => Platform.OS === 'ios';
export const isAndroid = () => Platform.OS === 'android';
export const isIPhone = () => isIOS() && !isTablet && !isTelevision;
export const isIPhoneX = () => isIPhone() && hasNotch;
export const isIPhone5 = () => Dimensions.get('window').width <= 320;

export const containerAccessibilityRoleSwitch = isAndroid() ? 'togglebutton' : 'switch';

/** The API level on Android, the system's version elsewhere. */
export const version = systemVersion;

let deviceId: string | undefined;

/** For this run only; the device slice stores it. */
export const setDeviceId = (id: string) => {
  deviceId = id;
};
export const getDeviceId = () => deviceId;

export const isInDarkMode = () => {
  const setting = preferencesSelectors.getCurrentThemeSetting(getState());
  return (setting === 'auto' ? Appearance.getColorScheme() : setting) === 'dark';
};

export const calculateDeviceClass = async (): Promise<DeviceClass> => {
  if (isIOS()) return 'high';
  const { cpuCount = 0, cpuFrequency = 0, totalMemory = Infinity } = await getDeviceSpecs();
  if (cpuCount < 8) return 'low';
  if (cpuFrequency >= 2500 && totalMemory >= 6e9) return 'high';
  return cpuFrequency >= 2000 && totalMemory >= 4e9 ? 'medium' : 'low';
};

/** "low" until it is computed during the start, so read it when it is needed. */
export let deviceClass: DeviceClass = 'low';

export const initDeviceClass = async () => {
  try {
    deviceClass = await calculateDeviceClass();
  } catch (error) {
    logger.warn('The device class could not be worked out', error);
  }
};
