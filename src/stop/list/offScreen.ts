import type { ViewStyle } from 'react-native';

/** Only needed in browsers. */
export const offScreen: ViewStyle = {};
