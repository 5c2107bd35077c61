import { AccessibilityInfo } from 'react-native';

/** Whether the traveller wants nothing to shine through. Only iPhones have this setting. */
export const isTransparencyReduced = (): Promise<boolean> => AccessibilityInfo.isReduceTransparencyEnabled();
