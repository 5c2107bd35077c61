import type { BrowserOptions, LoginAnswer } from './browser';
import { noteDeed } from './simulated/phone';

export type { BrowserOptions, LoginAnswer };

const LOOK_EVERY = 100;
let page: Window | null = null;

export const openPage = async (url: string, _options: BrowserOptions = {}): Promise<void> => {
  if (!/^https?:/i.test(url)) throw new Error('Only web pages can be opened');
  noteDeed('opened', url);
  page = window.open(url, '_blank');
  // The page must not reach back into the app.
  if (page) page.opener = null;
};

export const closePage = async (): Promise<void> => {
  page?.close();
  page = null;
};

/** Where a window is, or nothing while it shows another site. */
const addressOf = (login: Window) => {
  try {
    return login.location.href;
  } catch {
    return '';
  }
};

/** Opens the login in a window of its own, which has to come back to an address of this site. */
export const openLogin = async (url: string, redirectUrl: string): Promise<LoginAnswer> => {
  noteDeed('opened', 'login');
  const login = window.open(url, 'login', 'popup,width=420,height=720');
  if (!login) throw new Error('The browser does not let the login window open');
  return new Promise(resolve => {
    const watch = setInterval(() => {
      const address = addressOf(login);
      if (!login.closed && !address.startsWith(redirectUrl)) return;
      clearInterval(watch);
      login.close();
      resolve(address.startsWith(redirectUrl) ? { type: 'success', url: address } : { type: 'cancel' });
    }, LOOK_EVERY);
  });
};
