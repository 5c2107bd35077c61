import { AccessibilityInfo } from 'react-native';

/** The setting "Reduce transparency", which only iOS has. */
export const isTransparencyReduced = (): Promise<boolean> => AccessibilityInfo.isReduceTransparencyEnabled();
