import { dismissBrowser, openAuthSessionAsync, openBrowserAsync } from 'expo-web-browser';
import type { BrowserOptions, LoginAnswer } from './types/browser';

export type { BrowserOptions, LoginAnswer };

/**
 * Android shows the page in the app's own task, and closes it when it leads back to the app. In a task of its own it
 * would stay open, and the next page would only bring the old one to the front.
 */
const overApp = { createTask: false };

/** Shows a web page over the app. */
export const openPage = async (url: string, options: BrowserOptions = {}): Promise<void> =>
  void (await openBrowserAsync(url, { ...options, ...overApp }));

export const closePage = async (): Promise<void> => {
  // Always rejects on Android, where the page belongs to the browser and closes itself.
  await Promise.resolve(dismissBrowser()).catch(() => undefined);
};

/** Opens a login page, and returns the address to which it redirects in the end. */
export const openLogin = async (url: string, redirectUrl: string): Promise<LoginAnswer> => {
  const answer = await openAuthSessionAsync(url, redirectUrl, overApp);
  return answer.type === 'success' ? { type: 'success', url: answer.url } : { type: 'cancel' };
};
