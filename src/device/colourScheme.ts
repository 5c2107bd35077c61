import { Appearance } from 'react-native';

/** Puts the phone's own parts, such as keyboard and pickers, into the colours that the traveller chose. */
export const setScheme = (scheme: 'auto' | 'light' | 'dark') =>
  Appearance.setColorScheme(scheme === 'auto' ? 'unspecified' : scheme);
