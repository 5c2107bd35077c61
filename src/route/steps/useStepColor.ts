import { useTheme } from 'styled-components/native';

/** The colour of a ride's timeline; a journey may come without one. */
export const useStepColor = (color?: string | null) => {
  const { defaultLineColor } = useTheme().routeplanner;
  return color || defaultLineColor;
};
