import { dismissBrowser, openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import type { BrowserOptions, LoginAnswer } from './types/browser';

export type { BrowserOptions, LoginAnswer };

/** Shows a web page over the app. */
export const openPage = async (url: string, options: BrowserOptions = {}): Promise<void> =>
  void (await openBrowserAsync(url, options));

export const closePage = async (): Promise<void> => {
  // Always rejects on Android, where the page belongs to the browser and closes itself.
  await Promise.resolve(dismissBrowser()).catch(() => undefined);
};

/** Opens a login page, and returns the address to which it redirects in the end. */
export const openLogin = async (url: string, redirectUrl: string): Promise<LoginAnswer> => {
  const answer = await openAuthSessionAsync(url, redirectUrl);
  return answer.type === 'success' ? { type: 'success', url: answer.url } : { type: 'cancel' };
};
