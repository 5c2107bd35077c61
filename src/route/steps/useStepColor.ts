import { useTheme } from 'styled-components/native';

/** The colour of a ride's timeline, with a default if the route has none. */
export const useStepColor = (color?: string | null) => {
  const { defaultLineColor } = useTheme().routeplanner;
  return color || defaultLineColor;
};
