import { Dimensions } from 'react-native';
import { MAX_BADGE_SCALE } from './LineBox';

/** Between two badges, in points. */
export const BADGE_GAP = 8;

/** How many badges fit in this width. */
export const calculateBoxes = (width: number) => {
  const scale = Math.min(Math.max(Dimensions.get('window').fontScale, 1), MAX_BADGE_SCALE);
  return Math.floor((width + BADGE_GAP) / (16 + 20 * scale + BADGE_GAP));
};
