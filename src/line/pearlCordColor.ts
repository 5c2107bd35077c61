import type { LineColors } from '@/backend/graphqlOperations';

/** The border's colour if the line is white, or grey if both are white. */
export const getPearlCordColorFromColors = (colors?: LineColors | null) =>
  [colors?.backgroundColor, colors?.backgroundBorderColor].find(
    color => color && color.toLowerCase() !== '#ffffff',
  ) ?? '#B6B6B6';
