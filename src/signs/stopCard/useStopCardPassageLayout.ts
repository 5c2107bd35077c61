import { useWindowDimensions } from 'react-native';

/** In points: a badge, "11 min" and the icon for live times. */
const CONTENT = 106;

/** Whether three departures fit side by side with their badges beside the times. */
export const useStopCardPassageLayout = (inCarousel = false) => {
  const { width, fontScale } = useWindowDimensions();
  const room = width - 64 - (inCarousel ? 24 : 0);
  return room >= 3 * (16 + CONTENT * fontScale) + 16 ? 'horizontal' : 'vertical';
};
