import { dismissBrowser, openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import type { BrowserOptions, LoginAnswer } from './types/browser';

export type { BrowserOptions, LoginAnswer };

/** Shows a web page over the app. */
export const openPage = async (url: string, options: BrowserOptions = {}): Promise<void> =>
  void (await openBrowserAsync(url, options));

export const closePage = async (): Promise<void> => {
  // Android's page belongs to the browser and closes itself: there this always fails.
  await Promise.resolve(dismissBrowser()).catch(() => undefined);
};

/** Shows a login page until it leads back to `redirectUrl`, and answers with the address it led to. */
export const openLogin = async (url: string, redirectUrl: string): Promise<LoginAnswer> => {
  const answer = await openAuthSessionAsync(url, redirectUrl);
  return answer.type === 'success' ? { type: 'success', url: answer.url } : { type: 'cancel' };
};
