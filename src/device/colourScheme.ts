import { Appearance } from 'react-native';

/** Sets the colour scheme of system parts such as the keyboard and pickers. */
export const setScheme = (scheme: 'auto' | 'light' | 'dark') =>
  Appearance.setColorScheme(scheme === 'auto' ? 'unspecified' : scheme);
