import { androidApiLevel, isEmulator, systemVersion } from '@/device/facts';
import { Platform } from 'react-native';

// Which permissions this kind of phone asks for.
const isIOS = Platform.OS === 'ios';

export const androidSupportsNotificationPermission = !isIOS && androidApiLevel >= 33;
export const androidSupportsLocationAlwaysPermission = !isIOS && androidApiLevel >= 29;
export const androidSupportsRuntimeBluetoothPermission = !isIOS && androidApiLevel >= 31;
export const androidNeedsLocationForBluetooth = !isIOS && androidApiLevel <= 30;
export const iosSupportsRuntimeBluetoothPermission =
  isIOS && parseInt(String(systemVersion), 10) > 12 && !isEmulator();
