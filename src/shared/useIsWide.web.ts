import { useWindowDimensions } from 'react-native';

/** From here on a panel of 420 leaves a map beside it that is worth looking at. */
const WIDE = 900;

export const useIsWide = (): boolean => useWindowDimensions().width >= WIDE;
