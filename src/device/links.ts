import { Linking } from 'react-native';

/** Opens an address in the app that supports it; rejects if there is none. */
export const openURL = async (url: string): Promise<void> => void (await Linking.openURL(url));

export const canOpenURL = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** For links that open the app while it runs. */
export const addLinkListener = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

/** The link that started the app; null in a browser, where navigation reads the address itself. */
export const getInitialURL = (): Promise<string | null> => Linking.getInitialURL();
