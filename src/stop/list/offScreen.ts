import type { ViewStyle } from 'react-native';

/** Phones draw in a way that needs no such help. */
export const offScreen: ViewStyle = {};
