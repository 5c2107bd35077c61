/** One family for each weight: the face comes from the family alone, never from a font weight. */
export const fonts = {
  light: 'VestrelArtSans-Light',
  regular: 'VestrelArtSans-Regular',
  medium: 'VestrelArtSans-Medium',
  bold: 'VestrelArtSans-Bold',
};
