import { Dimensions, PixelRatio } from 'react-native';
import { barsHeight, hasDynamicIsland, hasNotch } from '@/device/facts';
import { isIOS, isIPhoneX } from '@/store/deviceInfo';

// Calculated at start; not updated when the phone is rotated.
const { width, height } = Dimensions.get('window');
export const screenWidth = width;
export const screenHeight = height - barsHeight;

const topOf = (island: number, notch: number, plain: number) =>
  hasDynamicIsland ? island : hasNotch ? notch : plain;

export const notchSize = isIOS() ? topOf(48, 33, 20) : 0;
export const contentOffset = isIOS() ? topOf(60, 45, 28) : 20;
export const TAB_BAR_HEIGHT = isIPhoneX() ? 86 : 56;
/** The width of the tab bar in a wide window, where it is on the left. */
export const RAIL_WIDTH = 96;

// The tab switch, whose upper half overlaps the header's image.
export const getSwitchHeight = () => 48 * PixelRatio.getFontScale();
export const getSwitchOffset = () => getSwitchHeight() / 2;
export const getImageHeight = () => contentOffset + getSwitchHeight() - getSwitchOffset();
