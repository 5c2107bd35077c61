import type { LineColors } from '@/backend/graphqlOperations';

/** A line drawn white on a coloured border shows its border's colour; an all-white one is grey. */
export const getPearlCordColorFromColors = (colors?: LineColors | null) =>
  [colors?.backgroundColor, colors?.backgroundBorderColor].find(
    color => color && color.toLowerCase() !== '#ffffff',
  ) ?? '#B6B6B6';
