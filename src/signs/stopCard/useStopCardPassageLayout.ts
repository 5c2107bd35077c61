import { useWindowDimensions } from 'react-native';

/** A badge and "11 min" with the sign of a live time. */
const CONTENT = 106;

/** Whether three departures fit beside each other with each badge before its time. */
export const useStopCardPassageLayout = (inCarousel = false) => {
  const { width, fontScale } = useWindowDimensions();
  const room = width - 64 - (inCarousel ? 24 : 0);
  return room >= 3 * (16 + CONTENT * fontScale) + 16 ? 'horizontal' : 'vertical';
};
