import { Platform } from 'react-native';

/** One family per weight; never combine them with a `fontWeight`. */
export const fonts = {
  light: 'VestrelArtSans-Light',
  regular: 'VestrelArtSans-Regular',
  medium: 'VestrelArtSans-Medium',
  bold: 'VestrelArtSans-Bold',
};

/** With a fallback: while a font is loading, browsers would use a serif font. */
const orPlain = (face: string) => (Platform.OS === 'web' ? `${face}, sans-serif` : face);

export const families = {
  light: orPlain(fonts.light),
  regular: orPlain(fonts.regular),
  medium: orPlain(fonts.medium),
  bold: orPlain(fonts.bold),
};
