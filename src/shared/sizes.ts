import { Dimensions, PixelRatio } from 'react-native';
import { barsHeight, hasDynamicIsland, hasNotch } from '@/device/facts';
import { isIOS, isIPhoneX } from '@/store/deviceInfo';

// Sizes are those of the start: they follow no later turn of the phone.
const { width, height } = Dimensions.get('window');
export const screenWidth = width;
export const screenHeight = height - barsHeight;

const topOf = (island: number, notch: number, plain: number) =>
  hasDynamicIsland ? island : hasNotch ? notch : plain;

export const notchSize = isIOS() ? topOf(48, 33, 20) : 0;
export const contentOffset = isIOS() ? topOf(60, 45, 28) : 20;
export const TAB_BAR_HEIGHT = isIPhoneX() ? 86 : 56;
/** Where the tabs stand in a wide window. */
export const RAIL_WIDTH = 96;

// The tab switch that covers the lower edge of a header image by half.
export const getSwitchHeight = () => 48 * PixelRatio.getFontScale();
export const getSwitchOffset = () => getSwitchHeight() / 2;
export const getImageHeight = () => contentOffset + getSwitchHeight() - getSwitchOffset();
