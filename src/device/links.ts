import { Linking } from 'react-native';

/** Opens an address in whatever app of the phone takes it; fails when none does. */
export const openURL = async (url: string): Promise<void> => void (await Linking.openURL(url));

export const canOpenURL = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Links into the app that arrive while it runs. */
export const addLinkListener = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

/** The link that started the app. A browser has none: there the address is the screen. */
export const getInitialURL = (): Promise<string | null> => Linking.getInitialURL();
