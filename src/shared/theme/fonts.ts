import { Platform } from 'react-native';

/** One family for each weight: the face comes from the family alone, never from a font weight. */
export const fonts = {
  light: 'VestrelArtSans-Light',
  regular: 'VestrelArtSans-Regular',
  medium: 'VestrelArtSans-Medium',
  bold: 'VestrelArtSans-Bold',
};

/** A browser shows texts before their face has come, meanwhile in one with serifs unless it is told otherwise. */
const orPlain = (face: string) => (Platform.OS === 'web' ? `${face}, sans-serif` : face);

export const families = {
  light: orPlain(fonts.light),
  regular: orPlain(fonts.regular),
  medium: orPlain(fonts.medium),
  bold: orPlain(fonts.bold),
};
