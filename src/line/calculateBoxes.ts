import { Dimensions } from 'react-native';
import { maxBadgeScale } from './LineBox';

/** Between two badges of a row. */
export const badgeGap = 8;

/** How many badges stand beside each other in `width` points. */
export const calculateBoxes = (width: number) => {
  const scale = Math.min(Math.max(Dimensions.get('window').fontScale, 1), maxBadgeScale);
  return Math.floor((width + badgeGap) / (16 + 20 * scale + badgeGap));
};
