import { useWindowDimensions } from 'react-native';

/** The width from which on the map has enough room beside a panel of 420. */
const WIDE = 900;

export const useIsWide = (): boolean => useWindowDimensions().width >= WIDE;
